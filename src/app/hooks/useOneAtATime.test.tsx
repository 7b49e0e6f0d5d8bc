/*
 * Drives the guard with fake timers, so that the rest of 300 ms between presses can be measured
 * exactly.
 */
import { renderHook } from '@testing-library/react-native';
import { useOneAtATime } from './useOneAtATime';

test('a press counts when the last one has ended, well or badly, and the finger has rested', async () => {
  jest.useFakeTimers();
  const action = jest.fn(async (amount: number) => {
    if (amount < 0) throw new Error('Refused');
    return amount;
  });
  const { result } = renderHook(() => useOneAtATime(action));
  const pay = result.current;
  const rest = (time: number) => jest.advanceTimersByTime(time);
  // Both presses come before the first has ended, so the second gives undefined and never reaches
  // the action.
  expect(await Promise.all([pay(1), pay(2)])).toEqual([1, undefined]);
  // The third and fourth tap of one finger
  for (const amount of [3, 4]) {
    // A refused press starts the rest anew: the fourth tap comes 400 ms after the first, but only
    // 200 after the third.
    rest(200);
    expect(await pay(amount)).toBeUndefined();
  }
  rest(300);
  await expect(pay(-1)).rejects.toThrow('Refused');
  rest(300);
  expect(await pay(5)).toBe(5);
  expect(action.mock.calls).toEqual([[1], [-1], [5]]);
});

test('nor does one that comes right after a long run', async () => {
  jest.useFakeTimers();
  const action = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 5000)));
  const { result } = renderHook(() => useOneAtATime(action));
  result.current();
  // The run ends at 5000 and the rest starts again there, until 5300, so a press at 5100 is
  // refused.
  await jest.advanceTimersByTimeAsync(5100);
  result.current();
  expect(action).toHaveBeenCalledTimes(1);
});
