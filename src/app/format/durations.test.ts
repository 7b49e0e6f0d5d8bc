/*
 * Pins the duration helpers with tables of input and text, mostly at the values where the unit
 * changes or a rest is cut off.
 */
import {
  convertMstoMinHrsDays,
  type DurationFormat,
  formatMinutestToHours,
  formatTimeForTimerComponent,
  secondsToHms,
  type TimerFormat,
  timeSince,
} from './durations';

const hourMinSec = { showHourMinSec: true, counterLength: 3 };
const fullNames = { showFullUnitName: true, separator: ' ', leadingZero: false };

// 3725000 ms are 1 h, 2 min and 5 s; two units are shown by default, so the seconds go. 86430000
// ms are a day and 30 s, and the zero hours and minutes between them vanish unless
// `showHourMinSec` keeps them. Negative time counts as zero.
test.each<[number, Omit<TimerFormat, 'milliseconds'>, string]>([
  [0, {}, ''],
  [1500, {}, '01s'],
  [3599999, {}, '59m:59s'],
  [3725000, {}, '01h:02m'],
  [86430000, {}, '01d:30s'],
  [90061000, { counterLength: 1 }, '01d'],
  [9000, { leadingZero: false }, '9s'],
  [0, hourMinSec, '00h:00m:00s'],
  [65000, hourMinSec, '00h:01m:05s'],
  [2 * 86400000 + 300000, hourMinSec, '02d:00h:05m'],
  [5000, { showHourMinSec: true, counterLength: 2 }, '00m:05s'],
  [3725000, fullNames, '1 hour 2 minutes'],
  [-1000, hourMinSec, '00h:00m:00s'],
])('counts down %s with %j as "%s"', (milliseconds, format, text) => {
  expect(formatTimeForTimerComponent({ milliseconds, ...format })).toBe(text);
});

// A month is 30 days and a year 365, so 364 days give 12 months and one day more gives a year.
test.each([
  [0, '0s'],
  [59, '59s'],
  [60, '1m'],
  [3599, '59m'],
  [3600, '1h'],
  [86399, '23h'],
  [86400, '1 day'],
  [172800, '2 days'],
  [30 * 86400, '1 month'],
  [364 * 86400, '12 months'],
  [365 * 86400, '1 year'],
  [730 * 86400, '2 years'],
  [-5, '-5s'],
])('%s seconds ago reads %s', (seconds, text) => {
  expect(timeSince(1000, 1000 + seconds * 1000)).toBe(text);
});

// The caller's own unit word stays as it is, hence no plural in "2<hr>".
test.each<[number, Omit<DurationFormat, 'ms'>, string]>([
  [59000, {}, '0min'],
  [59000, { supportSeconds: true }, '59s'],
  [60000, { supportSeconds: true }, '1min'],
  [3599999, {}, '59min'],
  [3600000, {}, '1hr'],
  [7200000, {}, '2hrs'],
  [86400000, {}, '1day'],
  [172800000, { withSpace: true }, '2 days'],
  [7200000, { formatExtractor: (unit) => `<${unit}>` }, '2<hr>'],
])('%s ms with %j lasts %s', (ms, format, text) => {
  expect(convertMstoMinHrsDays({ ms, ...format })).toBe(text);
});

// Fractions of a second are cut. Hours are neither padded nor turned into days: 90000 s are 25
// hours.
test.each([
  [0, '00:00'],
  [61.7, '01:01'],
  ['3599', '59:59'],
  [3600, '1:00:00'],
  [90000, '25:00:00'],
])('%s seconds on the clock are %s', (seconds, text) => {
  expect(secondsToHms(seconds)).toBe(text);
});

// 119 minutes are 1.98 hours, cut to 1.9. Text that is no number comes back unchanged, and so does
// empty text, which `Number` would read as 0.
test.each([
  [0, '0m'],
  [12.5, '12.5m'],
  [60, '1hr'],
  ['119', '1.9hr'],
  [125, '2hr'],
  ['soon', 'soon'],
  ['', ''],
])('%s minutes read %s', (minutes, text) => {
  expect(formatMinutestToHours(minutes)).toBe(text);
});
