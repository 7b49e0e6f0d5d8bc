/*
 * Checks that a lone digit from 1 to 9, as number or string, gains a leading zero, while 0, longer
 * texts and undefined do not.
 */
import { counterText } from './counterText';

test.each([
  [5, '05'],
  ['5', '05'],
  [0, '0'],
  [12, '12'],
  ['1.2K', '1.2K'],
  ['2K', '2K'],
  [undefined, ''],
])('%p is shown as %p', (value, expected) => {
  expect(counterText(value)).toBe(expected);
});
