/*
 * Checks that matchRegex ignores where a global expression last stopped and reads a missing value
 * as empty text.
 */
import { matchRegex } from './validation';

test('a global expression gives the same answer each time', () => {
  const digits = /\d+/g;
  expect([matchRegex('a1', digits), matchRegex('a1', digits)]).toEqual([true, true]);
});

test('a field without a value is not the word "undefined"', () => {
  expect(matchRegex(undefined, /^[a-z]+$/)).toBe(false);
});
