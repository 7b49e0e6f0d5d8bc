import type { GiftPlace } from '../../gifting/data/types';

/** Something to wear, such as a frame. Whoever buys it gives it to themselves. */
export interface StoreGift {
  giftId: string;
  giftName: string;
  thumb?: string;
  /** In coins. */
  inFlowCurrency: number;
  /** `itemDuration`: how long it lasts, in milliseconds. */
  extraGiftMeta?: { itemDuration?: number };
}

/** A card of the store, which knows its place for analytics. */
export type StoreOffer = StoreGift & GiftPlace;

/** As the server sends it. */
export interface StoreCategoryPage {
  category: string;
  displayName: string;
  giftList?: StoreGift[];
}

/** As far as it is loaded. */
export interface StoreCategory extends StoreCategoryPage {
  giftList: StoreGift[];
  /** The page to ask for next, -1 after the last. */
  pageNo: number;
  /** The last page was empty or didn't come. Only a person asks for the next one. */
  hasStalled?: boolean;
}
