import type { PaymentData } from '../../app/componentData';
import type { SelectedGift } from '../../gifting/data/types';
import { PaymentScreenMode } from '../enums';

/** What the opener of the recharge sheet tells it, beside the path. */
export interface SheetRouteState {
  /** The gift that was too dear, and how many of it. */
  giftData?: Partial<SelectedGift>;
  count?: number;
  /** The gift is for a short video. */
  isFeedVg?: boolean;
  referrerSource?: string;
}

/** The price of the gifts that the user wants to give, in coins. */
export const priceOfGifts = ({
  giftData,
  count = 0,
}: Pick<SheetRouteState, 'giftData' | 'count'>) => (giftData?.inFlowCurrency ?? 0) * count;

/** The payment ends differently for each of these. */
export function getMode(
  { requiredAmount }: PaymentData,
  { isFeedVg }: SheetRouteState,
  referrer: string,
): PaymentScreenMode {
  // None at all is still a request.
  if (typeof requiredAmount === 'number') return PaymentScreenMode.LIVE_REQUEST;
  if (isFeedVg) return PaymentScreenMode.FEED_VG;
  if (referrer === 'hostLedGames') return PaymentScreenMode.HOST_LED_GAMES;
  return PaymentScreenMode.VG;
}

/** What analytics are told of the gift that led here. */
export const giftFields = ({ giftData: gift = {}, count }: SheetRouteState) => ({
  gift_cheers_value: gift.inFlowCurrency || null,
  gift_id: gift.giftId || null,
  gift_name: gift.giftName || null,
  gift_category_name: gift.categoryName || null,
  gift_category_position: gift.categoryIndex ?? null,
  gift_position: gift.giftIndex || null,
  gift_quantity: count || null,
  gift_tag: null,
});
