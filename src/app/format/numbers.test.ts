/*
 * Pins digit grouping and the two ways of shortening a number, above all how ties are rounded.
 */
import { abbreviateNumber, formatNumberToKMB, numberWithCommas } from './numbers';

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1,000'],
  [100000, '1,00,000'],
  [10000000, '1,00,00,000'],
  ['1234567.50', '12,34,567.50'],
  [1234.56789, '1,234.56789'],
  [-123, '-123'],
  [-123456, '-1,23,456'],
])('groups %s as %s', (amount, text) => {
  expect(numberWithCommas(amount)).toBe(text);
});

// The unit is chosen before rounding, so 999950 becomes 1000K and not 1M. B is the largest unit
// here, hence 4000B.
test.each([
  [-20000, -20000],
  [9999, 9999],
  [10000, '10K'],
  [10049, '10K'],
  [10050, '10.1K'],
  [12250, '12.3K'],
  [999949, '999.9K'],
  [999950, '1000K'],
  [1000000, '1M'],
  [1250000, '1.3M'],
  [2500000000, '2.5B'],
  [4000000000000, '4000B'],
])('shortens %s to %s', (amount, text) => {
  expect(formatNumberToKMB(amount)).toBe(text);
});

// 1.15 is held slightly below the tie and goes down to 1.1; 1.25 is held exactly and goes up to
// 1.3.
test.each([
  [999, 999],
  [1000, '1K'],
  [1150, '1.1K'],
  [1250, '1.3K'],
  [999950, '1000K'],
  [1000000, '1M'],
  [7250000000, '7.3B'],
  [4000000000000, '4T'],
  [5000000000000000, '5000T'],
])('abbreviates %s to %s', (amount, text) => {
  expect(abbreviateNumber(amount)).toBe(text);
});

// Steps of 50 reach each amount below a million that is written as a tie, such as 1050 or 1150,
// whichever side its quotient falls on.
test('rounds the quotient as it is held, not as it is written', () => {
  const wrong: number[] = [];
  for (let amount = 1000; amount < 1_000_000; amount += 50) {
    // This engine's `toFixed` follows the standard: exact value, ties up.
    const expected = `${(amount / 1000).toFixed(1).replace('.0', '')}K`;
    if (abbreviateNumber(amount) !== expected) wrong.push(amount);
  }
  expect(wrong).toEqual([]);
});
