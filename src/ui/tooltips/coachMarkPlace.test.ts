/*
 * Checks the arithmetic for all four positions with one anchor and one bubble, then the answer
 * while something is still unmeasured.
 */
import { type CoachMarkPosition, coachMarkPlace } from './coachMarkPlace';

const anchor = { x: 100, y: 200, width: 40, height: 20 };
const bubble = { width: 180, height: 50 };

// The correction of 30 moves the bubble from 25.5 to 55.5 and the arrow inside it from 85.5 back
// to 55.5, so in the window the arrow stays at 111.
test.each<[CoachMarkPosition, number, number[], number[]]>([
  ['bottom', 0, [25.5, 229], [85.5, -18]],
  ['top', 30, [55.5, 141], [55.5, 50]],
  ['left', 0, [-89, 185], [180, 16]],
  ['right', 0, [149, 185], [-18, 16]],
])('%s of its anchor, corrected by %i', (position, xCorrection, bubblePlace, arrowPlace) => {
  const place = coachMarkPlace(position, anchor, bubble, xCorrection);
  expect([place.bubble.left, place.bubble.top]).toEqual(bubblePlace);
  expect([place.arrow.left, place.arrow.top]).toEqual(arrowPlace);
});

test.each([
  [{ ...anchor, x: 0 }, bubble],
  [{ ...anchor, y: 0 }, bubble],
  [anchor, { width: 0, height: 0 }],
])('what is not measured yet stays out of view', (anchor, bubble) => {
  const { bubble: place, arrow } = coachMarkPlace('right', anchor, bubble);
  for (const { left, top } of [place, arrow]) expect(Math.min(left, top)).toBeGreaterThan(10_000);
});
