/*
 * Builds the analytics events around sending a gift: the payment starting, the result, and the use
 * of the quantity controls. They draw on a gift order, so they describe the gift, number and
 * balance held in it. The result also needs what the live room knows, which is read separately and
 * handed over as a promise. That lets a caller start the read before the result is known.
 */
import { EventModule } from '../../app/analytics/EventModule';
import { BattleType, isAndroid } from '../../app/constants';
import { getLiveStreamAnalyticsInfoAvailable } from '../../app/host/capabilities';
import { giftPrice } from '../data/prices';
import { useVgStore } from '../data/store';
import type { GiftOrder } from './useGiftDraft';

const SEND_RESULT = 781;
const GIFT_PURCHASE = 2118521294;
const QUANTITY_CONTROL = 1950441966;

/** What analytics call the ways to change the number of gifts. */
export const GIFTING_TRAY_ACTIONS = {
  openDropdown: 'Open Dropdown',
  ddIncreaseGiftQuantity: 'Dropdown - Increase Gift Quantity',
  ddDecreaseGiftQuantity: 'Dropdown - Decrease Gift Quantity',
  ddSelectGiftQuantity: 'Dropdown - Select Gift Quantity',
  closeDropDown: 'Close Dropdown',
  phIncreaseGiftQuantity: 'Press and Hold - Increase Gift Quantity',
  phDecreaseGiftQuantity: 'Press and Hold - Decrease Gift Quantity',
  increaseGiftQuantity: 'Increase Gift Quantity',
  decreaseGiftQuantity: 'Decrease Gift Quantity',
} as const;

/**
 * The texts themselves, such as "Open Dropdown", and not the keys.
 */
export type GiftingTrayAction = (typeof GIFTING_TRAY_ACTIONS)[keyof typeof GIFTING_TRAY_ACTIONS];

interface SendResult {
  status: 'success' | 'failure';
  /**
   * Told as null when left out.
   */
  status_reason?: string;
  commentId?: string;
  /**
   * Told as an empty string when left out.
   */
  gifterFlyerId?: string;
}

/** What the live room knows of itself. It may know nothing, or answer late. */
export async function readRoomInfo({ isFeedVg }: GiftOrder) {
  // A short video has no live room to ask, so the result is told without these fields.
  if (isFeedVg) return {};
  // A failed read becomes an empty object; otherwise the rejection would surface where the result
  // is told, and that event would be lost.
  return EventModule.getLiveStreamAnalyticsInfo().catch(() => ({}));
}

/** Tells what became of a gift. */
export async function trackSendResult(
  order: GiftOrder,
  roomInfo: ReturnType<typeof readRoomInfo>,
  { status, status_reason, commentId, gifterFlyerId = '' }: SendResult,
) {
  const { gift, iosEventData, battle } = order;
  // The host's capability decides which of the two senders is used. The chosen one is called apart
  // from EventModule, so neither may rely on "this".
  const track = getLiveStreamAnalyticsInfoAvailable
    ? EventModule.trackEvent
    : EventModule.trackLivestreamEvents;
  // The order of fields decides who wins. The iOS data comes first, so the fields of the order
  // replace its namesakes. The room's answer replaces those listed before it, but not the ones
  // after it, such as user_role. The tournament is read from the store only once that answer is
  // there, while cheers_balance is the one in the order. The original price is told only for a
  // discounted gift: 60 with a discount to 40 gives 60, and without a discount it is null.
  track({
    ...(!isAndroid && iosEventData),
    eventId: SEND_RESULT,
    status,
    status_reason: status_reason ?? null,
    gift_id: gift.giftId,
    gift_name: gift.giftName,
    gift_category_name: gift.categoryName,
    gift_category_position: gift.categoryIndex,
    gift_position: gift.giftIndex,
    gift_quantity: order.quantity,
    gift_cheers_value: giftPrice(gift),
    originalCheersValue: gift.discountPrice ? gift.inFlowCurrency : null,
    gift_tag: null,
    cheers_balance: order.balance,
    livestreamId: order.livestreamId,
    hostId: order.hostId,
    videoId: order.entityId,
    current_screen: order.source,
    referrer_component: order.freeCheersEnabled ? 'Free Claim' : order.referrer,
    generatorMeta: order.generatorMeta,
    gifterFlyerId,
    ...(await roomInfo),
    ...(battle.battleId && {
      creator_toolbox: knownBattleType(battle.battleType),
      battle_id: battle.battleId,
      ...(order.isOpinionBattle && { battle_option: battle.selectedOpinion }),
    }),
    commentId,
    user_role: iosEventData.user_role,
    giftedCohostId: order.isCohostGiftingEnabled ? order.receiverId : undefined,
    tournamentId: useVgStore.getState().tournamentId ?? undefined,
    liveGoalFlag: battle.secondaryBattleType === BattleType.LIVE_GOALS,
    lensGiftFlag: gift.extraGiftMeta?.isLensGift ?? false,
  });
}

/** Told of every gift, themed or not, as soon as it is on its way. */
export function trackPurchase({ gift, isHost, liveExploreData, ...order }: GiftOrder) {
  // Stream details fall back to empty strings when liveExploreData is missing. The item type is
  // the same for plain and themed gifts, so it can't be used to tell them apart.
  EventModule.trackEvent({
    eventId: GIFT_PURCHASE,
    currentScreen: 'LiveStream',
    nudgeType: 'Gifting Bottomsheet',
    storeItemType: 'Gift Theme',
    action: 'PaymentInitiated',
    livestreamId: order.livestreamId,
    hostId: order.hostId,
    storeItemId: gift.giftId,
    storeFunnelId: order.storeFunnelId,
    userRole: isHost ? 'host' : 'viewer',
    networkType: liveExploreData?.networkType ?? '',
    liveSessionId: liveExploreData?.liveSessionId ?? '',
  });
}

/** The sender used one of the controls for the number of gifts. */
export function trackQuantityControl(order: GiftOrder, action: GiftingTrayAction) {
  const { gift, iosEventData, battle } = order;
  // The quantity is the one in the order that is passed in, so the caller decides whether that is
  // the number before or after the change. A battle type missing from BattleType is told as
  // undefined, while the battle's id is still told. On iOS the host's data comes after the common
  // fields and replaces namesakes; three of its values are also repeated under camel case names.
  EventModule.trackLivestreamEvents({
    eventId: QUANTITY_CONTROL,
    livestreamId: order.livestreamId,
    hostId: order.hostId,
    time: Date.now(),
    action,
    giftQuantitySelected: order.quantity,
    giftId: gift.giftId,
    giftName: gift.giftName,
    giftCheersValue: giftPrice(gift),
    giftCategoryName: gift.categoryName,
    ...(battle.battleId && {
      creatorToolBox: knownBattleType(battle.battleType),
      battleId: battle.battleId,
    }),
    ...(!isAndroid && {
      ...iosEventData,
      noOfCohost: iosEventData.no_of_cohost,
      hostStatus: iosEventData.host_status,
      livestreamStatus: iosEventData.livestream_status,
    }),
    deviceId: order.deviceId ?? '',
  });
}

/** Newer hosts may have battles that analytics don't know. */
const knownBattleType = (battleType?: BattleType) =>
  Object.values(BattleType).find((known) => known === battleType);
