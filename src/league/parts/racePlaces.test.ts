/*
 * Checks both steps from scores to labels: `placesOf` gives true places in percent, and
 * `labelPlaces` spreads those same places.
 */
import { labelPlaces, placesOf } from './racePlaces';

const race = (...scores: (number | undefined)[]) => placesOf(scores.map((score) => ({ score })));

test.each([
  ['alone', [800], [100], [100]],
  ['far apart', [800, 200], [100, 25], [100, 25]],
  ['the second ahead of the first', [800, 1000], [100, 100], [100, 66]],
  ['neck and neck', [100, 99, 98], [100, 99, 98], [100, 66, 32]],
  ['far behind', [1000, 10, 0], [100, 1, 0], [100, 34, 0]],
  ['before the start', [0, 0, undefined], [0, 0, 0], [68, 34, 0]],
  ['more than there is room for', [10, 8, 6, 4, 2], [100, 80, 60, 40, 20], [100, 75, 50, 25, 0]],
])(
  '%s: each stands at its score, and no label lies on another',
  (_race, scores, places, labels) => {
    expect(race(...scores)).toEqual(places);
    // Of 100, 99 and 98 come 100, 66 and 32, each 34 below the one ahead.
    expect(labelPlaces(places)).toEqual(labels);
  },
);
