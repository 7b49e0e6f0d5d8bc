/*
 * Checks the date helpers at the borders where rounding, leap years or a change of year alter the
 * result.
 */
import {
  convertToOrdinalFormat,
  getDaysDifference,
  getLast6MonthDate,
  getRoundedUpDate,
  numberOfDaysIn,
} from './dates';

afterEach(() => jest.useRealTimers());

// Part of a day counts as a whole one, and the direction doesn't matter: 3.5 days back are 4.
test.each([
  [0, 0],
  [1, 1],
  [86_400_000, 1],
  [86_400_001, 2],
  [-3.5 * 86_400_000, 4],
])('%d ms away are %d days', (distance, days) => {
  expect(getDaysDifference(1_700_000_000_000 + distance, 1_700_000_000_000)).toBe(days);
});

// A time already on a five-minute step stays, while one millisecond more moves it to the next
// step.
test.each([
  ['10:02:30.000', '10:05:00.000'],
  ['10:05:00.000', '10:05:00.000'],
  ['10:05:00.001', '10:10:00.000'],
])('%s rounds up to %s', (time, rounded) => {
  const on = (text: string) => new Date(`2025-03-04T${text}Z`);
  expect(getRoundedUpDate(5, on(time))).toEqual(on(rounded));
});

test('ordinals', () => {
  // 11, 12, 13 and 111 take "th" despite their last digit. What isn't a number gives an empty
  // text, hence the three spaces at the end of the joined line.
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 20, 21, 101, 111, '23', undefined, null, 'x'];
  expect(numbers.map(convertToOrdinalFormat).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 20th 21st 101st 111th 23rd   ',
  );
});

// Months count from 1 here, unlike in `Date`. 1900 is no leap year, as a century must divide by
// 400.
test.each([
  [2, 1900, 28],
  [2, 2000, 29],
  [2, 2023, 28],
  [2, 2024, 29],
  [4, 2024, 30],
  [12, 2024, 31],
])('month %d of %d has %d days', (month, year, days) => {
  expect(numberOfDaysIn(month, year)).toBe(days);
});

test('the last six months name the year only where it is another one', () => {
  // The 31st: stepping back by whole months from it would skip the short ones.
  jest.useFakeTimers({ now: new Date(2025, 0, 31) });
  // Oldest first, with the current month last.
  const months = getLast6MonthDate();
  expect(months.map(({ name }) => name)).toEqual([
    "August'24",
    "September'24",
    "October'24",
    "November'24",
    "December'24",
    'January',
  ]);
  expect(months[4]).toEqual({
    name: "December'24",
    smallName: 'Dec',
    month: 'DECEMBER',
    year: 2024,
    date: new Date(2024, 11, 1),
  });
});
