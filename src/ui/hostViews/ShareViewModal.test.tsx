/*
 * Follows the share modal through its ways of ending and its loading state. Every callback writes
 * into one shared list, so the tests can check the order between callbacks as well as the calls
 * themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { ShareView } from './ShareView';
import { ShareViewModal } from './ShareViewModal';

// `ShareView` asks for the host's view once, while its module loads, so the answer has to be in
// place by then; Jest lifts this call above the imports.
jest.mock('react-native/Libraries/ReactNative/UIManager', () => ({
  __esModule: true,
  default: { hasViewManagerConfig: () => true },
}));

const heard: string[] = [];
const modal = (props: { visible: boolean; loading?: boolean }) => (
  <ShareViewModal
    {...props}
    message="Join me"
    closeModal={() => heard.push('close')}
    onDismiss={() => heard.push('dismiss')}
    onMessageShared={(medium) => heard.push(medium)}
  />
);
const strip = () => screen.UNSAFE_queryByType(ShareView);

beforeEach(() => {
  heard.length = 0;
});

test('a share is told first, then the end that a tap beside the strip has too', () => {
  render(modal({ visible: true }));
  const hostView = strip()?.children[0];
  fireEvent(hostView as never, 'liveStreamShared', { nativeEvent: { shareMedium: 'mail' } });
  // `splice(0)` hands over what was heard and empties the list, so the next check starts afresh.
  expect(heard.splice(0)).toEqual(['mail', 'dismiss', 'close']);

  fireEvent.press(screen.getByLabelText('Close'));
  expect(heard.splice(0)).toEqual(['dismiss', 'close']);
  pressHardwareBack();
  expect(heard).toEqual(['dismiss', 'close']);
});

test('while the message is being written the screen is covered, without anything to share', () => {
  const { rerender } = render(modal({ visible: false, loading: true }));
  expect(screen.toJSON()).not.toBeNull();
  expect(strip()).toBeNull();
  // With neither flag set nothing is drawn at all, not even the cover.
  rerender(modal({ visible: false }));
  expect(screen.toJSON()).toBeNull();
});
