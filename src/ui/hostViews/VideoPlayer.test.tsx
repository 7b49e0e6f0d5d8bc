/*
 * Checks the video player by the commands it sends to the host's view and by the play icon it
 * shows. Taps, hardware back, app state changes and reports from the host are all simulated, and
 * the sent commands are then compared in order. Each test starts on Android unless it switches the
 * host itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, type AppStateStatus, UIManager } from 'react-native';
import { startHost } from '../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { Icon } from '../Icon';
import * as hostVideo from './hostVideo';
import { VideoPlayer, type VideoPlayerProps, VideoStateProps } from './VideoPlayer';

jest.mock('react-native/Libraries/ReactNative/UIManager', () => ({
  __esModule: true,
  default: {
    hasViewManagerConfig: () => true,
    // The numbers are the ids expected on iOS; on Android the tests expect the commands by name.
    getViewManagerConfig: () => ({ Commands: { play: 1, pause: 2, stop: 3 } }),
    dispatchViewManagerCommand: jest.fn(),
  },
}));

const dispatch = jest.mocked(UIManager.dispatchViewManagerCommand);
/** What the host's view has been told since the last look. */
function commands() {
  const sent = dispatch.mock.calls.map(([, command]) => command);
  // Each look empties the record, so a later check sees only what was sent since.
  dispatch.mockClear();
  return sent;
}

const open = (props?: Partial<VideoPlayerProps>) => render(<VideoPlayer url="film" {...props} />);
const tap = () => fireEvent.press(screen.getByTestId('video-touch-layer'));
const playIcon = () => screen.UNSAFE_queryByType(Icon);

/** Whether anybody has taken the press. */
function back() {
  let isTaken = false;
  act(() => {
    // `act` lets the state changes of the press settle before the answer is returned, so a second
    // press meets the updated player.
    isTaken = pressHardwareBack();
  });
  return isTaken;
}

function report(state: VideoStateProps) {
  const view = screen.UNSAFE_getByType(hostVideo.HostVideo);
  fireEvent(view, 'stateChange', { nativeEvent: { state } });
}

function switchTo(...states: AppStateStatus[]) {
  // Takes the listener registered last, so the player must be open before this is called.
  const [, listener] = jest.mocked(AppState.addEventListener).mock.calls.at(-1) ?? [];
  act(() => {
    // All states arrive within one `act`, so the listener can't count on a render between them.
    for (const state of states) listener?.(state);
  });
}

beforeEach(() => {
  startHost('android');
  dispatch.mockClear();
});

test('a tap pauses, the next one plays on', () => {
  open();
  tap();
  expect(playIcon()).not.toBeNull();
  tap();
  expect(playIcon()).toBeNull();
  expect(commands()).toEqual(['pause', 'play']);
});

test('its owner can pause and play it too, and the next tap goes on from there', () => {
  const player = createRef<Record<hostVideo.VideoCommand, () => void>>();
  open({ ref: player });
  act(() => player.current?.pause());
  expect(playIcon()).not.toBeNull();
  tap();
  act(() => player.current?.play());
  expect(playIcon()).toBeNull();
  tap();
  // In order: the owner's pause, a tap that plays, the owner's play, which is sent although the
  // video already runs, and a tap that pauses.
  expect(commands()).toEqual(['pause', 'play', 'play', 'pause']);
});

test('hardware back pauses a running video, and then leads out', () => {
  open();
  expect(back()).toBe(true);
  expect(commands()).toEqual(['pause']);
  // The first press left the video paused, so this one isn't taken and sends nothing.
  expect(back()).toBe(false);
  expect(commands()).toEqual([]);
});

test.each([
  ['has ended', {}, VideoStateProps.complete],
  ['was paused by the host', {}, VideoStateProps.paused],
  ['has not begun', { autoPlay: false }, undefined],
])('hardware back leads out when the video %s', (_, props, state) => {
  open(props);
  if (state !== undefined) report(state);
  expect(back()).toBe(false);
  expect(commands()).toEqual([]);
});

test.each([
  [false, ['pause', 'pause']],
  [true, ['pause', 'pause', 'play']],
])('it pauses when the user leaves the app; resumes on return: %p', (resumes, expected) => {
  open({ resumeOnAppStateActive: resumes });
  switchTo('inactive', 'background', 'active');
  // `inactive` and `background` each send a pause, hence two; `active` adds a play only when
  // resuming is on.
  expect(commands()).toEqual(expected);
  expect(playIcon() === null).toBe(resumes);
});

test('it stops when it goes away, and no longer takes the back button', () => {
  open().unmount();
  expect(commands()).toEqual(['stop']);
  expect(back()).toBe(false);
});

test('on an iPhone a tap plays an ended video again, and no icon lies over it', () => {
  // Replaces the Android host from `beforeEach`, and has to come before the player is rendered.
  startHost('ios');
  const videoStateChange = jest.fn();
  open({ videoStateChange, disablePlayPause: true });
  report(VideoStateProps.complete);
  expect(videoStateChange).toHaveBeenCalledWith(VideoStateProps.complete);
  tap();
  report(VideoStateProps.playing);
  tap();
  expect(playIcon()).toBeNull();
  const [play, pause] = [1, 2];
  // The first tap finds the video ended and plays it; the second comes after the host has reported
  // it playing, and pauses it.
  expect(commands()).toEqual([play, pause]);
});

test('on Android the taps can be left to the host', () => {
  open({ disablePlayPause: true });
  expect(screen.queryByTestId('video-touch-layer')).toBeNull();
});

test('without a video view there is nothing, and the back button is free', () => {
  // Changes the flag on the module object, which the player has to read while rendering for this
  // to take effect.
  const restored = jest.replaceProperty(hostVideo, 'isVideoPlayerAvailable', false);
  open();
  expect(screen.toJSON()).toBeNull();
  expect(back()).toBe(false);
  restored.restore();
});
