/*
 * Renders the list and the popup on one small page, joined only by a jotai store as in the app,
 * and checks how a reward is opened, closed and left. Tests either press a card or write to the
 * atom directly, which allows rewards that the list does not hold.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { startHost } from '../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { useBackHandler } from '../../app/router/useBackHandler';
import * as hostVideo from '../../ui/hostViews/hostVideo';
import type { GamificationReward } from '../types';
import { selectedRewardAtom } from '../values';
import { RewardPopup } from './RewardPopup';
import { RewardsList } from './RewardsList';

// Reports any native view as present, whatever its name.
jest.mock('react-native/Libraries/ReactNative/UIManager', () => ({
  __esModule: true,
  default: { hasViewManagerConfig: () => true, dispatchViewManagerCommand: jest.fn() },
}));

const frame: GamificationReward = {
  rewardName: 'Golden Frame',
  rewardDescription: 'Shines in every room',
  itemMeta: { iconUrl: 'frame.png' },
  showGoalProgressTextPopup: true,
};
const film = { ...frame, itemMeta: { iconUrl: 'frame.png', previewVideoUrl: 'frame.mp4' } };

/**
 * A call to this means that a back press got past the popup to the page.
 */
const leavePage = jest.fn(() => true);
function Page({ isExpressPass }: { isExpressPass?: boolean }) {
  useBackHandler({ onBackPressed: leavePage });
  return (
    <>
      <RewardsList rewards={[frame]} isExpressPass={isExpressPass} />
      <RewardPopup />
    </>
  );
}

/**
 * Made anew before each test, so a reward selected in one does not open the popup in the next.
 */
let store: ReturnType<typeof createStore>;
const open = (page = <Page />) => render(<Provider store={store}>{page}</Provider>);
const select = (reward: GamificationReward) => act(() => store.set(selectedRewardAtom, reward));
/**
 * The card does not show the description, so finding it means that the popup is open.
 */
const popup = () => screen.queryByText('Shines in every room');
const video = () => screen.UNSAFE_queryByType(hostVideo.HostVideo);

beforeEach(() => {
  startHost('android');
  store = createStore();
  leavePage.mockClear();
});

test('a card opens its reward without the goal, and leaves the record as the page has it', () => {
  open();
  fireEvent.press(screen.getByText('Golden Frame'));
  expect(popup()).toBeOnTheScreen();
  expect(screen.queryByText(/XP/)).toBeNull();
  // The list has to clear the flag on a copy, not on this shared record.
  expect(frame.showGoalProgressTextPopup).toBe(true);

  fireEvent.press(screen.getByText('Close'));
  expect(popup()).toBeNull();
});

test('the cards of a pass open nothing', () => {
  open(<Page isExpressPass />);
  fireEvent.press(screen.getByText('Golden Frame'));
  expect(popup()).toBeNull();
});

test('back closes the popup, not the page, and does not stop at a video that came later', () => {
  open();
  select(frame);
  // The popup stays mounted and swaps its picture for a video, which therefore arrives after the
  // popup's own back listener was set.
  select(film);
  expect(video()).not.toBeNull();
  act(() => void pressHardwareBack());
  expect(popup()).toBeNull();
  expect(leavePage).not.toHaveBeenCalled();
  act(() => void pressHardwareBack());
  expect(leavePage).toHaveBeenCalledTimes(1);
});

test('where the host plays no videos, the picture stands in', () => {
  const restored = jest.replaceProperty(hostVideo, 'isVideoPlayerAvailable', false);
  open();
  select(film);
  expect(video()).toBeNull();
  // On the card and in the popup
  expect(screen.getAllByRole('image')).toHaveLength(2);
  restored.restore();
});

test('a reward that was left open is not shown when its page opens again', () => {
  const { unmount } = open();
  select(frame);
  unmount();
  // Uses the same store again, so the atom itself has to have let go of its value.
  open();
  expect(popup()).toBeNull();
});
