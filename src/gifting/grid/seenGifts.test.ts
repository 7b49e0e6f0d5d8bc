/*
 * Checks the direction and the ends of a move between two views.
 */
import { readMove } from './seenGifts';

// 'nowhere' loses a gift at the edge, but the middle one is 6 both times.
test.each([
  ['down', [0, 1, 2, 3, 4, 5, 6, 7], [8, 9, 10, 11], { from: 1, to: 12 }],
  ['up', [8, 9, 10, 11], [1, 2, 3], { from: 12, to: 2 }],
  ['nowhere', [4, 5, 6, 7], [5, 6, 7], null],
  ['to an empty view', [4, 5], [], null],
  ['from an empty view', [], [4, 5], null],
])('a list that moved %s', (_, before, now, move) => {
  expect(readMove(before, now)).toEqual(
    move && { firstPositionPreScroll: move.from, lastPositionPostScroll: move.to },
  );
});
