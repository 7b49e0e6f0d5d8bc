/*
 * Pins the border colour for combinations of mark and tile. A sale brightens only a selected tile,
 * while a hint is bright even on a plain one.
 */
import { borderColor } from './tileMark';

const plain = { isOnSale: false, isLiveGoalsSelectGift: false };
const onSale = { ...plain, isOnSale: true };
const forGoals = { ...plain, isLiveGoalsSelectGift: true };

test.each([
  ['none', plain, 'black'],
  ['none', onSale, 'black'],
  ['none', forGoals, 'transparent'],
  ['selected', plain, 'disabled'],
  ['selected', onSale, 'banner'],
  ['selected', forGoals, 'banner'],
  ['hinted', plain, 'banner'],
] as const)('the border for the mark "%s" of %j is %s', (mark, tile, color) => {
  expect(borderColor(mark, tile)).toBe(color);
});
