/*
 * Checks the message for dates inside and outside of the bounds, all given in hours from a faked
 * present, since rangeError compares with the clock itself.
 */
import { rangeError } from './dateRange';

const now = new Date(2024, 2, 5, 12);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const inHours = (hours: number) => new Date(now.getTime() + hours * 3_600_000);
const BOTH = 'Choose a time between 7 days from today and an hour from now';

// Each row holds the date, its bounds and the message; 168 hours are 7 days. Both bounds are
// themselves allowed. In the last row the date lies after the minimum but before the present,
// which makes it too early.
test.each([
  ['on the first minute', 1, [1, 168], ''],
  ['on the last minute', 168, [1, 168], ''],
  ['too early', 0.9, [1, 168], BOTH],
  ['too late', 168.1, [1, 168], BOTH],
  ['anywhere without bounds', -9999, [], ''],
  ['too early without an end', 0, [1, undefined], 'Choose a time at least an hour from now'],
  ['too late without a start', 169, [undefined, 168], 'Choose a time at most 7 days from now'],
  // The form has stood open since before its earliest time.
  [
    'over by now',
    -1,
    [-2, 168],
    'Choose a time between 7 days from today and a few seconds from now',
  ],
])('a time %s', (_, hours, bounds, message) => {
  const [minimum, maximum] = bounds.map((bound) =>
    bound === undefined ? undefined : inHours(bound),
  );
  expect(rangeError(inHours(hours), minimum, maximum)).toBe(message);
});
