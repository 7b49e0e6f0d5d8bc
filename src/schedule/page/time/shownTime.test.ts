/*
 * Checks `shownTime` and `timeUnits` as plain functions, with no rendering and no clock. The first
 * table pairs a time left and a watcher with the part to be seen and whether "Go Live" is offered,
 * placing its times right on the edges: 0, 1, and the threshold with one millisecond more.
 */
import { shownTime, timeUnits, type Watcher } from './shownTime';

const MINUTE = 60_000;
const viewer: Watcher = {
  isHost: false,
  isLive: false,
  scheduleStatus: 'APPROVED',
  thresholdTimeToGoLiveForHost: 3 * MINUTE,
};
const host = { ...viewer, isHost: true };
const inReview = { ...host, scheduleStatus: 'IN_REVIEW' as const };

test.each<[string, number, Watcher, string, boolean]>([
  ['a viewer who waits', 1, viewer, 'countdown', false],
  ['a viewer who is there first', 0, viewer, 'live soon', false],
  ['a viewer, and it began early', MINUTE, { ...viewer, isLive: true }, 'live now', false],
  ['a host too early', 3 * MINUTE + 1, host, 'countdown', false],
  ['a host who may begin', 3 * MINUTE, host, 'countdown', true],
  ['a host who is late', 0, host, 'countdown', true],
  ['a host who is on air', 0, { ...host, isLive: true }, 'countdown', true],
  ['a host whose live is in review', 0, inReview, 'countdown', false],
])('%s: %i ms before the start', (_, timeLeft, watcher, part, canGoLive) => {
  expect(shownTime(timeLeft, watcher)).toEqual({ part, canGoLive });
});

// 90,061,999 ms is one day, one hour, one minute and one second, and the last 999 ms are dropped,
// not rounded up.
test.each([
  [90_061_999, [1, 1, 1, 1]],
  [100 * 24 * 60 * MINUTE - 1, [99, 23, 59, 59]],
  [0, [0, 0, 0, 0]],
])('%i ms are days, hours, minutes and seconds', (milliseconds, units) => {
  expect(Object.values(timeUnits(milliseconds))).toEqual(units);
});
