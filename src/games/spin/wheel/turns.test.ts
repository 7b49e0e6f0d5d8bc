import { angleOf, getPosition } from './turns';

/** Where the middle of a prize stands, clockwise from the top of the wheel. */
function angleAt(index: number) {
  const { top, left } = getPosition(index);
  const middle = 236 / 2 - 62 / 2;
  return (Math.atan2(left - middle, middle - top) * 180) / Math.PI;
}

test.each([0, 1, 2, 3, 4, 5])('the prize at place %i comes to rest under the pointer', (index) => {
  const away = (((angleAt(index) + angleOf(index) + 180) % 360) + 360) % 360;
  expect(Math.abs(away - 180)).toBeLessThan(5);
});
