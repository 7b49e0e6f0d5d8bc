/*
 * Checks the texts and amounts that `packFace` makes of a pack under various layouts. Nearly all
 * cases start from one pack of 1100 coins for ₹999 and add a single thing to it, so that a
 * difference in the result comes from that addition or from the layout.
 */
import type { RechargeOption } from '../../app/rechargeOption';
import { type PackFace, type PackLayout, packFace } from './packFace';

const pack: RechargeOption = { optionId: 'p1', virtualAmount: 1100, amount: 999 };
const withBonus = { ...pack, extraVirtualAmount: 100 };
/**
 * `at(20, 799)` lowers 999 to 799 and names 20 percent; `at(0, 799)` lowers it without a percent,
 * which counts as a reduction only beside a button.
 */
const at = (offer: number, finalAmount: number) => ({
  ...pack,
  discountOffer: { offer, finalAmount },
});
const row = { isRow: true };
const rowWithButton = { isRow: true, hasButton: true };
const newColorThemes = true;

// Each case holds a name, the pack, the layout and the whole expected face.
test.each<[string, RechargeOption, PackLayout, PackFace]>([
  ['coins and price', { ...pack, amount: 1049.99 }, {}, { coins: 1100, price: '₹1,049.99' }],
  ['a tag', { ...pack, tag: 'Popular' }, {}, { tag: 'Popular', coins: 1100, price: '₹999' }],

  // Count and bonus together are what the user gets.
  ['a bonus, on a card', withBonus, {}, { coins: 1000, bonus: 100, price: '₹999' }],
  ['a bonus, in a plain row', withBonus, row, { coins: 1100, price: '₹999' }],
  [
    'a bonus, in a bright row',
    withBonus,
    { ...row, newColorThemes },
    { coins: 1000, bonus: 100, price: '₹999' },
  ],
  [
    'a bonus, beside a button',
    withBonus,
    rowWithButton,
    { coins: 1000, bonus: 100, price: '₹999' },
  ],
  [
    "an offer's coins",
    { ...pack, extraVirtualAmountOffer: { extraVirtualAmount: 50 } },
    {},
    { coins: 1100, extraCoins: 50, price: '₹999' },
  ],
  [
    "no offer's coins where it adds none",
    { ...pack, extraVirtualAmountOffer: { extraVirtualAmount: -50 } },
    {},
    { coins: 1100, price: '₹999' },
  ],

  ['a discount', at(20, 799), {}, { coins: 1100, price: '₹799', fullPrice: '₹999' }],
  [
    'a discount in new colours',
    at(20, 799),
    { newColorThemes },
    { coins: 1100, price: '₹799', fullPrice: '₹999', percent: '20% off' },
  ],
  ['a lower price without a percent', at(0, 799), {}, { coins: 1100, price: '₹799' }],
  [
    'the same beside a button',
    at(0, 799),
    { ...rowWithButton, newColorThemes },
    { coins: 1100, price: '₹799', fullPrice: '₹999' },
  ],
  ['no discount that is none', at(0, 999), rowWithButton, { coins: 1100, price: '₹999' }],
])('tells %s', (_, option, layout, face) => {
  // `toEqual` passes over keys that are `undefined`, and `packFace` returns such keys for whatever
  // is absent. `toStrictEqual` would fail here.
  expect(packFace(option, layout)).toEqual(face);
});
