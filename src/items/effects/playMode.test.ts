/*
 * Checks each kind of card against whether the user has chosen.
 */
import { playMode } from './playMode';

/**
 * Both share an `itemId`, so only the `trackingId` can tell owned from on sale.
 */
const owned = { itemId: 'comet', trackingId: 'copy-1' };
const onSale = { itemId: 'comet' };

test.each([
  ['one of their own, untouched', owned, false, 'countdown'],
  ['one of their own, chosen', owned, true, 'play'],
  ['one on sale, untouched', onSale, false, 'buy'],
  ['one on sale, chosen', onSale, true, 'buy'],
  ['nothing at all', undefined, false, undefined],
])('with %s in view', (_, inView, hasChosen, mode) => {
  expect(playMode(inView, hasChosen)).toBe(mode);
});
