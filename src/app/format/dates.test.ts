/*
 * Pins the texts that the date helpers write, for dates and for milliseconds.
 */
import { formatTimestampToDate, formatToDateTime } from './dates';

test.each([
  [undefined, 'Tue, 5 Mar 02:07 PM'],
  ['hh a, Do MMM YY', '02 pm, 5th Mar 24'],
  ['D MMMM, YYYY', '5 March, 2024'],
])('writes a date with the pattern %s', (pattern, text) => {
  // Months count from 0, so 2 is March. The date is built in local time, so the texts hold in any
  // time zone.
  const date = new Date(2024, 2, 5, 14, 7);
  expect(formatToDateTime(date, pattern)).toBe(text);
  expect(formatToDateTime(date.getTime(), pattern)).toBe(text);
});

test('counts days the English way', () => {
  // 11, 12 and 13 take "th" although they end in 1, 2 and 3.
  const ordinals = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23].map((day) =>
    formatToDateTime(new Date(2024, 2, day), 'Do'),
  );
  expect(ordinals.join(' ')).toBe('1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd');
});

test('fills up day and month', () => {
  expect(formatTimestampToDate(new Date(2024, 2, 5))).toBe('05/03/2024');
});
