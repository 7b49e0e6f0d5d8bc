import type { GiftData } from './types';

/** What one gift costs today, without the surcharge for a theme. */
export const giftPrice = ({ discountPrice, inFlowCurrency = 0 }: GiftData) =>
  discountPrice ?? inFlowCurrency;

/** A themed gift's variants by id. The gift is one of them, unless a variant has its id. */
export function themeVariants(gift: GiftData): Map<string, GiftData> {
  const variants = gift.themedSubGifts?.filter(({ giftId }) => giftId) ?? [];
  return new Map([gift, ...variants].map((variant) => [variant.giftId, variant]));
}

/** The variant in which the tray shows the gift. */
export function shownVariant(gift: GiftData): GiftData {
  return themeVariants(gift).get(gift.relevantThemedGiftId ?? '') ?? gift;
}

/** One colour for each theme of the gift. */
export function themeColors(gift: GiftData): string[] {
  return [gift, ...(gift.themedSubGifts ?? [])].flatMap(
    ({ extraGiftMeta }) => extraGiftMeta?.themeIndicatorColor || [],
  );
}
