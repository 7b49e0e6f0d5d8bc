/*
 * Checks which variant of a gift is shown first, and that the gift's own id can be looked up
 * whatever the list holds.
 */
import type { GiftData } from './data/types';
import { shownVariant, themeVariants } from './variants';

const bouquet: GiftData = { giftId: 'bouquet', giftName: 'Bouquet' };
const tulip: GiftData = { giftId: 'tulip', giftName: 'Tulip' };
/**
 * Has no id, so it is filtered out before the map is built.
 */
const nameless = { giftName: 'Nameless' } as GiftData;
/**
 * Shares the gift's id and comes later, so it overwrites the gift's entry.
 */
const red: GiftData = { giftId: 'bouquet', giftName: 'Red Bouquet' };

test.each([
  ['tulip', [nameless, tulip], 'Tulip'],
  ['bouquet', [tulip], 'Bouquet'],
  ['bouquet', [tulip, red], 'Red Bouquet'],
  ['rose', [tulip], 'Bouquet'],
  [undefined, [tulip], 'Bouquet'],
  ['tulip', undefined, 'Bouquet'],
])('the variant %p of %j shows as %s', (relevantThemedGiftId, themedSubGifts, shown) => {
  const gift = { ...bouquet, relevantThemedGiftId, themedSubGifts };
  expect(shownVariant(gift).giftName).toBe(shown);
  expect(themeVariants(gift).has('bouquet')).toBe(true);
});
