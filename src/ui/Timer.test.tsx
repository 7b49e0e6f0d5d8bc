/*
 * Runs the countdown on a fake clock and checks its text, its single call of `onEnd`, its formats
 * and how little it draws again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Timer, type TimerProps } from './Timer';

const SECOND = 1000;
const HOUR = 3600 * SECOND;

// The clock starts at 0, so an `expirationTime` reads as milliseconds from the start of the test.
beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const expectTime = (time: string) => expect(screen.root).toHaveTextContent(time);

test('counts down, rests at the end, and then tells its owner once', () => {
  const onEnd = jest.fn();
  render(<Timer expirationTime={2 * SECOND} timerOffset={0} onEnd={onEnd} />);
  expectTime('02s');
  pass(SECOND);
  expectTime('01s');
  pass(500);
  // Half a second is left, and the text drops the fraction.
  expectTime('00s');
  pass(999);
  // At 2499 ms the moment has passed, but the owner isn't told yet, so the zero can be seen for a
  // while.
  expect(onEnd).not.toHaveBeenCalled();
  pass(10 * SECOND);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a moment that has passed ends too, but not for an owner that has left', () => {
  const onEnd = jest.fn();
  // The offset is added to the phone's clock, which makes it 1000 already, past the end at 1.
  const { unmount } = render(<Timer expirationTime={1} timerOffset={SECOND} onEnd={onEnd} />);
  expectTime('00s');
  pass(1499);
  unmount();
  pass(SECOND);
  expect(onEnd).not.toHaveBeenCalled();
});

// Each case starts from 2 hours and 1 minute. An offset of one hour ahead leaves 01h:01m; one of
// 22 hours behind leaves 24 hours and 1 minute, shown as a day with suffixes even where they are
// turned off.
test.each<[string, Partial<TimerProps>, string]>([
  ['the server is ahead', { timerOffset: HOUR }, '01h:01m'],
  ['other units', { separator: ' ', counterLength: 3, showHourMinSec: true }, '02h 01m 00s'],
  ['like a clock', { withoutSuffix: true }, '2:01:00'],
  ['a day or more', { withoutSuffix: true, timerOffset: -22 * HOUR }, '01d:01m'],
  ['nothing to count to', { expirationTime: undefined }, ''],
])('%s', (_case, props, time) => {
  render(<Timer expirationTime={2 * HOUR + 60 * SECOND} timerOffset={0} {...props} />);
  expectTime(time);
});

test('keeps its countdown, and draws only its text again', () => {
  let styleReads = 0;
  // The getter counts how often the container's style is read, which happens when `Timer` itself
  // renders.
  const containerStyle = {
    get padding() {
      styleReads += 1;
      return 4;
    },
  };
  const timer = (end: number) => (
    <Timer expirationTime={end} timerOffset={0} containerStyle={containerStyle} />
  );
  const { rerender } = render(timer(60 * SECOND));
  rerender(timer(HOUR));
  styleReads = 0;
  pass(10 * SECOND);
  // Counted from the first end, 60 seconds, although the later render passed an hour.
  expectTime('50s');
  expect(styleReads).toBe(0);
});
