/*
 * Pins the limits of the swipe rules, on both sides of each threshold.
 */
import { isSwipe, restingPlace } from './swiping';

test.each([
  [-10, 0, false],
  [-11, 0, true],
  [11, 10, true],
  // The list scrolls.
  [-20, 30, false],
  [-20, -20, false],
])('a finger that moves %i sideways and %i down takes the row: %s', (dx, dy, takes) =>
  expect(isSwipe({ dx, dy })).toBe(takes),
);

// With a threshold of 37, -37 still closes and -38 opens to -74.
test.each([
  [90, 0],
  [-37, 0],
  [-38, -74],
  [-300, -74],
])('a row let go at %i rests at %i', (offset, place) =>
  expect(restingPlace(offset, 37)).toBe(place),
);
