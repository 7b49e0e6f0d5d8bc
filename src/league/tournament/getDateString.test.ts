/*
 * Checks the text for a tournament's dates within one month and across months.
 */
import { getDateString } from './getDateString';

const day = (year: number, month: number, date: number) =>
  new Date(year, month - 1, date).getTime();

// The third row has the same month in two years, so both months must be written.
test.each([
  [day(2024, 3, 5), day(2024, 3, 12), '05 - 12 Mar'],
  [day(2024, 2, 28), day(2024, 3, 3), '28 Feb - 03 Mar'],
  [day(2024, 1, 15), day(2025, 1, 20), '15 Jan - 20 Jan'],
  ['2024-03-05T12:00', day(2024, 3, 12), '05 - 12 Mar'],
])('from %s to %s: %s', (start, end, text) => {
  expect(getDateString(start, end)).toBe(text);
});
