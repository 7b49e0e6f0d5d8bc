import { goalPercent } from './goalPercent';

test.each([
  [4, 10, 40],
  [0, 10, 0],
  // More gifts than were asked for, and a goal that asks for none.
  [12, 10, 100],
  [5, 0, 0],
  [5, undefined, 0],
  [undefined, 10, 0],
])('%p of %p gifts are %p per cent', (quantity, target, percent) => {
  expect(goalPercent(quantity, target)).toBe(percent);
});
