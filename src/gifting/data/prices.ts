import type { GiftData } from './types';

/** What one gift costs today, without the surcharge for a theme. */
export const giftPrice = ({ discountPrice, inFlowCurrency = 0 }: GiftData) =>
  discountPrice ?? inFlowCurrency;

export const priceWithTheme = (gift: GiftData) =>
  giftPrice(gift) + (gift.extraGiftMeta?.extraAmount ?? 0);
