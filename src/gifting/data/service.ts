/*
 * Turns gifting and recharge calls into HTTP requests and hands back the promise of the shared
 * `facade`. Gifts and leaderboards come from one of two services, one for live streams and one for
 * short videos, and flags in the request choose between them. Ids that go into a path pass through
 * the `address` tag, which encodes them, while optional filters travel as parameters and disappear
 * when undefined. The module keeps no state, so the methods depend on no order of calls.
 */
import type { CancelToken } from 'axios';
import { address } from '../../app/api/address';
import { facade } from '../../app/api/facade';
import { BattleType, isAndroid } from '../../app/constants';
import { AVAILABLE_PAYMENT_METHODS } from '../../recharge/paymentMethods';
import type {
  PaymentMethodsData,
  RechargeGamificationConfig,
  RechargeListData,
} from '../../recharge/types';
import type {
  FeedGiftBody,
  GifterLeaderboardPage,
  GiftSendResponse,
  GiftsData,
  LiveInvitation,
  LiveLeaderboards,
  ReceivedGiftsResponse,
  SendGiftParams,
  VideoLeaderboards,
} from './types';

/**
 * The stream id is required even for short videos, though their request does not send it.
 */
interface GiftsRequest {
  isFeedVg: boolean;
  liveStreamId: string;
  pageNo?: number;
  category?: string;
  /**
   * Sent for short videos only; the live stream request ignores it.
   */
  source?: string;
  /** What becomes of the gifts in `giftIds`. Only live streams know it. */
  filter?: 'MOVE_TO_FRONT' | 'REMOVE_IDS';
  giftIds?: string;
}

/**
 * The stream id may be left out only for short videos, as the live stream address is built from
 * it.
 */
interface NextGiftersRequest {
  livestreamId?: string;
  leaderboardId: string;
  limit: number;
  offset: number;
  /** Those of the last page, with commas between them. */
  userIds: string;
  isFeedVg?: boolean;
}

/**
 * Blank opinion and host ids count as absent, and the battle type is sent for community battles
 * only.
 */
interface BattleGiftersRequest {
  livestreamId: string;
  battleId: string;
  limit: number;
  offset?: number;
  opinionId?: string;
  hostId?: string;
  battleType?: BattleType;
}

/**
 * An author id of "unknown" means that the creator is looked up by handle.
 */
interface VideoLeaderboardRequest {
  postID: string;
  authorID: string;
  authorHandle: string;
  source: string;
  includeLiveStreamData?: boolean;
  showVideoTab: boolean;
}

/** The host shows what the server has written about a paid gift. */
const PAID = { isQuiet: true, awaitsRecord: true, keepsEmptyFields: true };

/** One request each. Failures are the caller's to handle. */
export const VgService = {
  // With a stream id alone, the defaults give `gifts?category=ALL&pageNo=0`, for pages count from
  // 0.
  getGiftsData({
    isFeedVg,
    liveStreamId,
    pageNo = 0,
    category = 'ALL',
    source,
    filter,
    giftIds,
  }: GiftsRequest) {
    if (!isFeedVg) {
      return facade.get<{ data: GiftsData }>(
        address`/livestream-service/v1/public/livestreams/${liveStreamId}/gifts`,
        { params: { category, pageNo, filter, giftIds } },
      );
    }
    // The category is called `categories` here, and neither the filter nor its gift ids are passed
    // on.
    return facade.get<{ data: GiftsData }>('/zubi-virtual-gifting-service/v1.0.0/gifts', {
      params: {
        type: 'SHORTVIDEO',
        source,
        isInternal: 'false',
        usePagination: 'true',
        categories: category,
        pageNo,
      },
    });
  },

  // The feed request id matters to live streams only. It tells by which feed request the stream
  // was found, and a null or empty one adds no header.
  sendGift(params: SendGiftParams, liveFeedRequestId?: string | null) {
    // The flag also narrows the type: only the short video variant has the body that `feedGift`
    // reads, and only the other one needs `urlParams`.
    if (params.isVgFeed) {
      return facade.post<GiftSendResponse>(
        '/zubi-virtual-gifting-service/v1.0.0/sendGift',
        feedGift(params.body),
        PAID,
      );
    }
    // Both ids go into the path, and the body is sent as the caller made it.
    const { livestreamId, giftId } = params.urlParams;
    return facade.put<GiftSendResponse>(
      address`/livestream-service/v1/public/livestreams/${livestreamId}/sendGift/${giftId}`,
      params.body,
      {
        headers: liveFeedRequestId ? { 'x-livestream-feed-request-id': liveFeedRequestId } : {},
        ...PAID,
      },
    );
  },

  inviteLiveStreamUser: ({ urlParams, body, queryParams }: LiveInvitation) =>
    facade.post<unknown>(
      address`/livestream-service/v1/public/livestreams/${urlParams.livestreamId}/slot/sendInvite`,
      body,
      { params: queryParams },
    ),

  /** Quiet, for it is asked after payments, too: nobody should be told to try those again. */
  getBalance: (currencyType: string, cancelToken?: CancelToken) =>
    facade.get<{ data: { availableBalance: number } }>(
      address`/payments-api-gateway/v1/wallets/balance/${currencyType}`,
      { cancelToken, isQuiet: true },
    ),

  getRechargeListData: (params?: object) =>
    facade.get<{ data: RechargeListData }>('/payments-api-gateway/v1/products', { params }),

  // The system is part of the path, so whatever is not Android asks for the ways to pay on iOS.
  getPaymentsMethodsData: (params: object = {}) =>
    facade.get<{ data: PaymentMethodsData }>(
      address`/payments-api-gateway/v2/payment-methods/${isAndroid ? 'android' : 'ios'}`,
      { params },
    ),

  getGamificationRechargeConfig: (params: object = {}) =>
    facade.get<{ data: RechargeGamificationConfig }>(
      '/livestream-gamification-service/v1/public/recharge/configs',
      { params },
    ),

  getRechargeOffers: () =>
    facade.get<unknown[]>('currency-service/v1/public/products/rechargeOffers'),

  // The offset is written into the address itself. Undefined, 0 and an empty string all become 0,
  // which asks for the first page.
  getReceivedGiftsData: (offset: number | string | undefined, livestreamId: string) =>
    facade.get<ReceivedGiftsResponse>(
      address`livestream-service/v1/public/livestreams/${livestreamId}/receivedGifts?offset=${offset || 0}`,
    ),

  // The caller's `entityType` is sent as `type`, whereas `entity` is fixed.
  getLivestreamLeaderBoardData: (request: { entityType: string; livestreamId: string }) =>
    facade.get<LiveLeaderboards>(
      address`/livestream-service/v1/public/livestreams/${request.livestreamId}/leaderboard`,
      { params: { entity: 'LIVESTREAM', type: request.entityType } },
    ),

  // After an empty page `userIds` is an empty string, which becomes undefined so that no blank
  // parameter is sent. Limit and offset go as they are, so an offset of 0 is kept.
  getMoreLeaderboardRecords: ({
    livestreamId,
    leaderboardId,
    limit,
    offset,
    userIds,
    isFeedVg = false,
  }: NextGiftersRequest) =>
    facade.get<GifterLeaderboardPage>(
      isFeedVg
        ? address`/zubi-virtual-gifting-service/v1.0.0/leaderboard/${leaderboardId}`
        : address`/livestream-service/v1/public/livestreams/${livestreamId}/leaderboard/${leaderboardId}`,
      { params: { limit, offset, userIds: userIds || undefined } },
    ),

  // The amount is optional in the answer, so a caller has to cope with a success that names none.
  grantFreeCheers: (livestreamId: string) =>
    facade.patch<{ freeDoruzAmount?: number }>(
      'currency-service/v2/public/wallet/free-cheers/GIFT_SENT',
      { livestreamId },
      { isQuiet: true },
    ),

  // Only blank ids are dropped. The offset is not tested for truth, so the first page still sends
  // `offset=0`; a battle type other than the community one is left out even when given.
  getOpinionBattleLeaderBoardData: ({
    livestreamId,
    battleId,
    limit,
    offset,
    opinionId,
    hostId,
    battleType,
  }: BattleGiftersRequest) =>
    facade.get<GifterLeaderboardPage>(
      address`/livestream-service/v1/public/livestreams/${livestreamId}/battles/${battleId}/records`,
      {
        params: {
          limit,
          offset,
          opinionId: opinionId || undefined,
          hostId: hostId || undefined,
          battleType: battleType === BattleType.COMMUNITY_BATTLE ? battleType : undefined,
        },
      },
    ),

  // The payment methods are joined with commas inside the address. The referrer is a parameter,
  // and axios appends it with "&" because the address already has a query.
  getWelcomePack: (referrer?: string) =>
    facade.get<unknown>(
      `currency-service/v1/public/products/welcome-pack?availablePaymentMethod=${AVAILABLE_PAYMENT_METHODS.join()}`,
      { params: { referrer } },
    ),

  // The request's own `source` names the screen and is never sent as it stands; `boardsOf`
  // supplies the `source` that the server reads. From "feed", with the video tab and without live
  // data, it becomes "video,creator".
  getVideoFeedLeaderboardData: (request: VideoLeaderboardRequest) =>
    facade.get<VideoLeaderboards>('zubi-virtual-gifting-service/v1.0.0/leaderboard', {
      params: {
        entity: 'SHORTVIDEO',
        ...(request.authorID === 'unknown'
          ? { authorHandle: request.authorHandle }
          : { authorID: request.authorID }),
        ...boardsOf(request),
      },
    }),
};

/** The server takes these fields and no others. */
function feedGift(gift: FeedGiftBody) {
  // Fields are copied one by one instead of spread, so extras on the caller's object, such as a
  // funnel id, stay out of the request. A new field reaches the server only when it is added here.
  return {
    buyingOption: 0,
    entity: 'SHORTVIDEO',
    entityId: gift.entityId,
    gemsMultiplier: 1,
    source: gift.source,
    giftId: gift.giftId,
    quantity: gift.quantity,
    receiverId: gift.receiverId,
    giftName: gift.giftName,
    topicOwner: gift.topicOwner,
    thumb: gift.thumb,
    inFlowCurrency: gift.inFlowCurrency,
    oc: gift.oc,
  };
}

/** Which boards the server is asked for: the video's, its creator's, or both. */
function boardsOf({
  source,
  postID,
  showVideoTab,
  includeLiveStreamData = false,
}: VideoLeaderboardRequest) {
  // A profile has no video, so this comes first and wins over `showVideoTab`; no post id is sent.
  if (source === 'profile') return { source: 'creator' };
  const creator = includeLiveStreamData ? 'creator,creatorOnlyShortvideo' : 'creator';
  // The post id goes along only when the video's own board is wanted. With live data and the tab,
  // the source is "video,creator,creatorOnlyShortvideo".
  return showVideoTab ? { postID, source: `video,${creator}` } : { source: creator };
}
