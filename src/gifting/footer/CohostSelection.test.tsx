/*
 * Renders the co-host strip with a simulated host app and checks who can be chosen, who is chosen
 * at first, what the native side hears about it, and how far the strip scrolls. Inputs go in
 * through the user store and the jotai atoms; results are read from the buttons, the selection
 * atom and the recorded host calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { ScrollView } from 'react-native';
import { host } from '../../../simulator/host/host';
import { trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import {
  baseComponentDataAtom,
  type CohostData,
  cohostDataAtom,
  selectedCohostAtom,
} from '../../app/screenValues';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { CohostSelection } from './CohostSelection';

const HOST = '1002';
const COHOST_CHOSEN = 1135827212;

const onStage = (...memberIds: string[]): CohostData => ({
  cohostGiftingEnabled: true,
  participants: memberIds.map((memberId) => ({ memberId })),
});

/**
 * Shared by the tests, so `open` sets the user, the stream and the participants anew before it
 * renders.
 */
const store = createStore();
const choosable = () => screen.queryAllByRole('button');
/**
 * Position of the selected picture in the strip, or -1 when none is selected.
 */
const chosen = () => choosable().findIndex(({ props }) => props.accessibilityState.selected);
/**
 * The first argument of every call so far, oldest first.
 */
const toldHost = () =>
  host.argsOf('LiveStream.updateSelectedParticipantGifting').map(([memberId]) => memberId);

function open(userId: string, cohosts: CohostData) {
  useUserStore.setState({ userData: { userId } as UserData });
  store.set(baseComponentDataAtom, {
    liveStreamData: { liveStreamId: 'l1', hostId: HOST, userRole: 'viewer' },
  });
  store.set(cohostDataAtom, cohosts);
  render(
    <Provider store={store}>
      <CohostSelection />
    </Provider>,
  );
}

beforeEach(() => startHost('android'));

test('a viewer gives to the host until they choose somebody else', () => {
  open('1001', onStage(HOST, 'meera', '1001'));
  expect(choosable()).toHaveLength(3);
  expect(chosen()).toBe(0);
  expect(screen.getByText('HOST')).toBeTruthy();
  expect(screen.getByText('ME')).toBeTruthy();
  // Opening the strip with the host preselected tells the native side nothing.
  expect(toldHost()).toEqual([]);

  fireEvent.press(choosable()[1]);
  expect(chosen()).toBe(1);
  expect(trackedEvents(COHOST_CHOSEN)).toMatchObject([
    { livestreamId: 'l1', selectedId: 'meera', selectedUserRole: 'Cohost', userRole: 'viewer' },
  ]);

  screen.unmount();
  // The last call is null: leaving the strip withdraws the choice there, just as the atom goes
  // back to null.
  expect(toldHost()).toEqual([null, 'meera', null]);
  expect(store.get(selectedCohostAtom)).toBeNull();
});

test('the host gives to the first co-host, also when others come', () => {
  open(HOST, onStage(HOST, 'meera', 'kabir'));
  // Three are on stage, but the host's own picture is left out, since hosts can't give to
  // themselves.
  expect(choosable()).toHaveLength(2);
  expect(store.get(selectedCohostAtom)).toBe('meera');

  // Both changes happen in one act, so the strip meets the new participants together with an empty
  // selection. Zoya is the first who isn't the host, although the host no longer leads the list.
  act(() => {
    store.set(cohostDataAtom, onStage('zoya', HOST));
    store.set(selectedCohostAtom, '');
  });
  expect(store.get(selectedCohostAtom)).toBe('zoya');
  expect(toldHost().at(-1)).toBe('zoya');
});

test('whoever gets the gift stays in view, however little room there is', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  open('1001', onStage(HOST, 'meera', 'kabir'));
  const strip = screen.UNSAFE_getByType(ScrollView);
  // Nothing is laid out in a test, so the strip learns its width from an event fired by hand.
  const makeRoom = (width: number) =>
    fireEvent(strip, 'layout', { nativeEvent: { layout: { width } } });
  makeRoom(156);
  // Half of 156 is 78, which is more than the distance to the middle of the first picture. The
  // offset would be negative and stops at 0.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });
  fireEvent.press(choosable()[2]);
  makeRoom(54);
  // From the third picture's middle, 109, half of the room to the left.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 82, animated: true });
});

// Two separate reasons: nobody but the host is on stage, or a co-host is there while gifting to
// co-hosts is switched off.
test.each([
  [onStage(HOST), 'There are no Co-hosts for gifting'],
  [
    { ...onStage(HOST, 'meera'), cohostGiftingEnabled: false },
    'Enable co-host gifting in settings',
  ],
])('a host who can give to nobody reads why', (cohosts, text) => {
  open(HOST, cohosts);
  expect(screen.getByText(text)).toBeTruthy();
});
