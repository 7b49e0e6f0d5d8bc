/*
 * Checks the ranges of levels to ask for and how fetched pages are joined with known levels.
 */
import { firstRange, mergeLevels, nextRange } from './levelRanges';

test.each([
  ['a newcomer', undefined, undefined, [1, 6]],
  ['in the middle', 7, 30, [7, 12]],
  ['close to the highest level', 28, 30, [28, 30]],
  ['at the highest level', 30, 30, [30, 30]],
  ['above it', 34, undefined, [34, 34]],
])('the first levels are those from the current one on: %s', (_, level, highest, range) => {
  // Object.values gives minLevel, then maxLevel, in the order in which they are written.
  expect(Object.values(firstRange(level, highest))).toEqual(range);
});

// A first range holds up to six levels, a following one up to five: after 6 come 7 to 11.
test.each([
  [6, 30, [7, 11]],
  [6, 8, [7, 8]],
  [26, undefined, [27, 30]],
  [30, undefined, null],
  [34, 30, null],
])('after level %s of %s', (last, highest, range) => {
  const next = nextRange(last, highest);
  expect(next && Object.values(next)).toEqual(range);
});

test('levels stand once and in order, whichever page comes first, and the current one stays', () => {
  const current = { levelId: 6, name: 'Lv 6' };
  const page = (first: number, last: number) =>
    Array.from({ length: last - first + 1 }, (_, i) => ({ levelId: first + i, rewards: [] }));
  // The later page arrives first and both hold level 12, so order and duplicates are tested at
  // once.
  const late = mergeLevels(mergeLevels([current], page(12, 14)), page(6, 12));
  expect(late).toEqual(page(6, 14));
  expect(mergeLevels([current], [])).toEqual([current]);
  expect(mergeLevels([current])).toEqual([current]);
});
