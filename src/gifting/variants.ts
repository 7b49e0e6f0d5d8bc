import type { GiftData } from './data/types';

/** A themed gift's variants by id. The gift is one of them, unless a variant has its id. */
export function themeVariants(gift: GiftData): Map<string, GiftData> {
  const variants = gift.themedSubGifts?.filter(({ giftId }) => giftId) ?? [];
  return new Map([gift, ...variants].map((variant) => [variant.giftId, variant]));
}

/** The variant that the gift names as the one to show first. */
export const relevantVariant = (gift: GiftData): GiftData | undefined =>
  themeVariants(gift).get(gift.relevantThemedGiftId ?? '');

/** What the tray shows of the gift. */
export const shownVariant = (gift: GiftData): GiftData => relevantVariant(gift) ?? gift;

/** One colour for each theme of the gift. */
export function themeColors(gift: GiftData): string[] {
  return [gift, ...(gift.themedSubGifts ?? [])].flatMap(
    ({ extraGiftMeta }) => extraGiftMeta?.themeIndicatorColor || [],
  );
}
