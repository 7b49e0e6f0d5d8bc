/*
 * Checks that new gift lists keep the user's choice while its price follows them. Each case
 * selects a gift and a variant in a new store, writes two categories, and reads back what would be
 * sent and where the selection stands.
 */
import { createStore } from 'jotai';
import { firstPages } from './data/giftPages';
import type { GiftData } from './data/types';
import {
  freshGiftsAtom,
  giftToSendAtom,
  selectedGiftAtom,
  selectedThemeGiftAtom,
} from './trayValues';

const place = { categoryName: 'SALE', categoryIndex: 1, giftIndex: 2 };
const gift = (giftId: string, inFlowCurrency: number, themedSubGifts: GiftData[] = []) => ({
  giftId,
  inFlowCurrency,
  themedSubGifts,
});
const [bouquet, tulip] = [gift('bouquet', 50), gift('tulip', 60)];

test.each<[string, GiftData, GiftData[], GiftData[], number]>([
  ['the price in its own category', bouquet, [gift('bouquet', 45)], [gift('bouquet', 9)], 9],
  ['the price in another category', bouquet, [gift('bouquet', 45)], [], 45],
  ['the price of its theme', tulip, [], [gift('bouquet', 9, [gift('tulip', 19)])], 19],
  ['the old price of a theme that is gone', tulip, [], [gift('bouquet', 9)], 60],
  ['the old price when it is gone', bouquet, [tulip], [], 50],
])('among fresh gifts the chosen one has %s', (_, theme, popular, sale, price) => {
  // The gift has to be set before the theme: setting a gift resets the theme, and a theme set
  // while no gift is chosen is dropped.
  const values = createStore();
  values.set(selectedGiftAtom, { ...bouquet, ...place });
  values.set(selectedThemeGiftAtom, theme);
  const categories = [
    { category: 'POPULAR', displayName: '', giftList: popular },
    { category: 'SALE', displayName: '', giftList: sale },
  ];
  values.set(freshGiftsAtom, firstPages({ categories }));
  expect(values.get(giftToSendAtom)).toMatchObject({
    ...theme,
    inFlowCurrency: price,
    themedSubGifts: expect.anything(),
  });
  // The place stays as chosen, even where the price of 45 came from the other category.
  expect(values.get(selectedGiftAtom)).toMatchObject(place);
});
