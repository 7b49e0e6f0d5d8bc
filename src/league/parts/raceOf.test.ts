/*
 * Checks `raceOf` on rows of scores, the leader's first: how far the track is lit, and where the
 * markers stand.
 */
import { raceOf } from './raceOf';

const race = (...scores: (number | undefined)[]) => raceOf(scores.map((score) => ({ score })));

test.each([
  ['alone', [800], 100, [100]],
  ['far apart', [800, 200], 25, [100, 25]],
  ['the second ahead of the first', [800, 1000], 100, [100, 66]],
  ['neck and neck', [100, 99, 98], 99, [100, 66, 32]],
  ['far behind', [1000, 10, 0], 1, [100, 34, 0]],
  ['before the start', [0, 0, undefined], 0, [68, 34, 0]],
  ['more than there is room for', [6, 5, 4, 3, 2], (5 / 6) * 100, [100, 75, 50, 25, 0]],
])('%s: all markers stand on the track, none on another', (_race, scores, lit, places) => {
  // `lit` keeps the second's true place though its marker moves: 1 against 34 in “far behind”.
  expect(race(...scores)).toEqual({ lit, places });
});
