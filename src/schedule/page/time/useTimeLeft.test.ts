/*
 * Runs `useTimeLeft` on fake timers, where the clock and the pending timeouts can be moved apart.
 * Advancing the timers moves both, while setting the system time moves the clock alone, as on a
 * locked phone.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useTimeLeft } from './useTimeLeft';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('every second is shown, and the end is told once', () => {
  const onUp = jest.fn();
  const { result } = renderHook(() => useTimeLeft(2500, onUp));
  const seen = [result.current];
  for (let second = 0; second < 3; second++) {
    // Asked before each step, so the call can only come with the third tick, when 2500 - 3000 is
    // held at 0.
    expect(onUp).not.toHaveBeenCalled();
    pass(1000);
    seen.push(result.current);
  }
  pass(5000);
  expect(seen).toEqual([2500, 1500, 500, 0]);
  expect(onUp).toHaveBeenCalledTimes(1);
});

test('the time that a phone was locked has passed, too', () => {
  const onUp = jest.fn();
  const { result } = renderHook(() => useTimeLeft(60_000, onUp));
  // Timers stand still meanwhile.
  jest.setSystemTime(45_200);
  // The clock stands at 46,200 when the tick runs, so 46 whole seconds are taken from 60.
  pass(1000);
  expect(result.current).toBe(14_000);
  jest.setSystemTime(600_000);
  pass(1000);
  expect(result.current).toBe(0);
  expect(onUp).toHaveBeenCalledTimes(1);
});

test('a start that has passed is told a second later, if the page still stands', () => {
  const onUp = jest.fn();
  const { result } = renderHook(() => useTimeLeft(-5000, onUp));
  expect(result.current).toBe(0);
  pass(999);
  expect(onUp).not.toHaveBeenCalled();
  pass(1);
  expect(onUp).toHaveBeenCalledTimes(1);

  // Unmounting clears the first timeout, so the count stays at 1.
  renderHook(() => useTimeLeft(-5000, onUp)).unmount();
  pass(5000);
  expect(onUp).toHaveBeenCalledTimes(1);
});
