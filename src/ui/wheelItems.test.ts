/*
 * Checks how the wheel lists handle steps and years out of range.
 */
import { getMinuteArray, getYearArray } from './wheelItems';

// 2.5 is rounded down to 2: 60 / 2 gives 30 rows, from 00 to 58.
test.each([
  [5, 12, '55'],
  [7, 8, '49'],
  [2.5, 30, '58'],
  [60, 1, '00'],
  [0, 60, '59'],
  [61, 60, '59'],
  [Number.NaN, 60, '59'],
])('a minute step of %d gives %d minutes up to %s', (interval, count, last) => {
  const minutes = getMinuteArray(interval);
  expect([minutes.length, minutes.at(-1)?.text]).toEqual([count, last]);
});

test('a first year after the current one leaves no years', () => {
  expect(getYearArray(new Date().getFullYear() + 2)).toEqual([]);
});
