/*
 * Drives the streak journey page in the simulator: a test opens a screen by name, acts as a viewer
 * would, then checks what is drawn or how often the host was asked to close. Where a test needs a
 * certain answer it replaces `StreakService.getStreamHistory` before opening, because the page
 * loads as it opens. Spies and fake timers are undone after each test, so that none of them
 * reaches the next one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../../simulator/native/backHandler';
import { StyledImage } from '../../../ui/StyledImage';
import { StreakService } from '../service';
import type { Streak, StreakAnswer } from '../types';
import { CELEBRATION } from './dayLook';
import { lighthouse, type Picture } from './lighthouse';

const JOURNEY = 'Live streak journey';
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * Compares addresses, not names, because `StyledImage` is given only the `url` taken from
 * `lighthouse`.
 */
const isDrawn = (picture: Picture) =>
  screen.UNSAFE_getAllByType(StyledImage).some(({ props }) => props.url === lighthouse[picture]);

/**
 * Has to be called before `openScreen`, or the first load goes out to the simulator instead.
 */
const answer = (streaks: Streak) =>
  jest.spyOn(StreakService, 'getStreamHistory').mockResolvedValue({ data: { streaks } });

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('whoever sees a failure can ask again, and can leave', async () => {
  await openScreen(`${JOURNEY}, iPhone`, { condition: 'failing' });
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Live streak')).toBeOnTheScreen();

  await openScreen(`${JOURNEY}, iPhone`, { condition: 'failing' });
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(closings()).toBe(1);
});

test('whoever waits can leave', async () => {
  // A promise that never settles holds the page at its loading screen, so the Back that is pressed
  // is the one in that screen's header.
  jest.spyOn(StreakService, 'getStreamHistory').mockReturnValue(new Promise(() => {}));
  await openScreen(`${JOURNEY}, profile`);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(closings()).toBe(1);
});

test('a new day is celebrated with pictures that are there already', async () => {
  const preload = jest.spyOn(StyledImage, 'preload').mockImplementation();
  // With `advanceTimers` the fake clock also follows real time, so opening the screen can finish
  // while the steps are still moved on by hand.
  jest.useFakeTimers({ advanceTimers: true });
  await openScreen(`${JOURNEY}, day reached`);
  const ahead = preload.mock.calls[0]?.[0].map(({ uri }) => uri);
  expect(ahead).toEqual(
    expect.arrayContaining([lighthouse.islandGlow, lighthouse.onGoingPath, lighthouse.currentDay]),
  );
  expect(isDrawn('onGoingPath')).toBe(true);
  expect(isDrawn('islandGlow')).toBe(false);
  // 2500 ms pass the timers of `walk` (400) and `arrive` (2500), but not that of `rest` (2900).
  act(() => jest.advanceTimersByTime(CELEBRATION.arrive));
  expect(isDrawn('onGoingPath')).toBe(false);
  expect(isDrawn('islandGlow')).toBe(true);
  // The difference, 2900 - 2500 = 400 ms, brings the clock to `rest`.
  act(() => jest.advanceTimersByTime(CELEBRATION.rest - CELEBRATION.arrive));
  expect(isDrawn('islandGlow')).toBe(false);
  expect(isDrawn('currentDay')).toBe(true);
});

test('today ends when the server says so, whatever the phone takes for the time', async () => {
  // The server is a minute ahead of the phone, and the day ends 3725 s after the server's time: 1
  // h, 2 min and 5 s. The pattern also takes 1:02:04, for a second that passes while the page
  // opens. Without the correction about 1:03:05 would be shown.
  const serverTime = Date.now() + 60_000;
  const expiresAt = serverTime + 3_725_000;
  const today = { currentDay: true, status: 'PENDING', showInDailyTrack: true };
  answer({ historicalMeta: [{ ...today, serverTime, expiresAt }] });
  await openScreen(JOURNEY);
  expect(screen.getByText(/^1:02:0[45]$/)).toBeOnTheScreen();
});

test('back closes an open reward, and then the page', async () => {
  await openScreen(JOURNEY);
  fireEvent.press(screen.getAllByText('Day 5').at(-1) as never);
  expect(screen.getByText('Star bubble, for 5 days without a gap')).toBeOnTheScreen();
  act(() => void pressHardwareBack());
  expect(screen.queryByText('Star bubble, for 5 days without a gap')).toBeNull();
  expect(closings()).toBe(0);
  act(() => void pressHardwareBack());
  expect(closings()).toBe(1);
});

// Both answers end as a streak object without days, since `useStreakHistory` puts an empty object
// in place of missing streaks. That object is truthy, so the page is drawn instead of loading on.
test.each<[string, StreakAnswer]>([
  ['without a streak', {}],
  ['with nothing in it', { data: { streaks: {} } }],
])('an answer %s is an empty page', async (_, history) => {
  jest.spyOn(StreakService, 'getStreamHistory').mockResolvedValue(history);
  await openScreen(JOURNEY);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
});
