/*
 * Turns the calls of live-stream screens into HTTP requests: each method builds an address, passes
 * it with a body and options to the facade, and returns the facade's promise. Nothing is stored
 * here; the one outside state is the current user's id, read anew at each call. Ids and other
 * values go through the address tag, which encodes them. Answer types are the callers' word, as
 * nothing here compares an answer with them.
 */
import { address } from './api/address';
import { facade } from './api/facade';
import { getUserId } from './user/identity';

/**
 * The prefixes are joined on outside the address templates. As a value inside one, their slashes
 * would be encoded as %2F and the path would break.
 */
const LIVESTREAM = '/livestream-service/v1/public';
const GAMIFICATION = '/livestream-gamification-service/v1/public';

interface LivestreamMember {
  livestreamId: string;
  memberId: string;
}

interface LivestreamComment {
  livestreamId: string;
  commentId: string;
}

/**
 * Also the base for pinning and unpinning, which append a fixed last segment. A comment id with a
 * slash stays one segment: "a/b" becomes a%2Fb.
 */
const commentAddress = ({ livestreamId, commentId }: LivestreamComment) =>
  LIVESTREAM + address`/livestreams/${livestreamId}/comments/${commentId}`;

/**
 * A function and not a constant, so that a change of user counts from the next request on. Without
 * a user record the id is "unknown".
 */
const ownItemsAddress = () => GAMIFICATION + address`/users/${getUserId()}/user-items`;

/** What live-stream screens ask of the servers. Each caller names the answer that it reads. */
export const LivestreamService = {
  // The live stream

  getConversationalCardContent: <Answer>(request: {
    urlParams: LivestreamMember;
    /**
     * Left out, it hands the facade undefined params, and the request carries no query from here.
     */
    queryParams?: { sessionId?: string };
  }) => {
    const { livestreamId, memberId } = request.urlParams;
    return facade.get<Answer>(
      LIVESTREAM + address`/livestreams/${livestreamId}/members/${memberId}/conversationalCard`,
      { params: request.queryParams },
    );
  },

  // Source and comment id are written into the address itself, so an empty comment id is still
  // sent, as "comment_id=".
  miniProfileData: <Answer>({
    livestreamId,
    memberId,
    source,
    commentId,
  }: LivestreamMember & { source: string; commentId: string }) =>
    facade.get<Answer>(
      LIVESTREAM +
        address`/livestreams/${livestreamId}/members/${memberId}?source=${source}&comment_id=${commentId}`,
      { awaitsRecord: true },
    ),

  // The empty object is the body; the options have to come third.
  pinComment: (comment: LivestreamComment) =>
    facade.post(`${commentAddress(comment)}/pinComment`, {}, { isQuiet: true }),

  unpinComment: (comment: LivestreamComment) =>
    facade.post(`${commentAddress(comment)}/unpinComment`, {}, { isQuiet: true }),

  // Like the posts above, a delete takes a body before its options, and here sends {}.
  deleteComment: (comment: LivestreamComment) =>
    facade.delete(commentAddress(comment), {}, { isQuiet: true }),

  // Games that a host starts

  fetchHostLedGamesList: <Answer>() =>
    facade.get<Answer>(`${LIVESTREAM}/gamesConfig`, { awaitsRecord: true }),

  /** When the answer gets lost, the game may run all the same. */
  createHostLedGame: (game: { gameIdentifier: string; livestreamId: string }) =>
    facade.post<object>(
      address`/gameroom-matchmaking-service/v1/public/host-led/${game.gameIdentifier}`,
      {
        entity: 'LIVESTREAM',
        entityId: game.livestreamId,
        gameConfigurations: {
          participationFees: 1,
          currency: 'CHEERS',
          minParticipants: 0,
          maxParticipants: 2,
        },
      },
      // The live stream's host is shown the answer as it is.
      { awaitsRecord: true, isQuiet: true, keepsEmptyFields: true },
    ),

  // Levels and tasks

  getUserLevelsAndBadges: <Answer>() => facade.get<Answer>(`${GAMIFICATION}/levels/landing`),

  // Both limits go into the query: 11 and 20 give ?minLevel=11&maxLevel=20.
  getNextLevelPreview: <Answer>({ minLevel, maxLevel }: { minLevel: number; maxLevel: number }) =>
    facade.get<Answer>(
      GAMIFICATION + address`/levels/preview?minLevel=${minLevel}&maxLevel=${maxLevel}`,
    ),

  // The meta is wrapped and not spread: { battle: 1 } is sent as { actionMeta: { battle: 1 } }.
  // Its type is unknown because the method passes it on without looking inside.
  getBattleLivestreamDeeplink: (taskId: string, actionMeta: unknown) =>
    facade.post<{ data: { deeplinkUrl: string } }>(
      GAMIFICATION + address`/tasks/${taskId}/action`,
      { actionMeta },
    ),

  getUserChallengesData: <Answer>() =>
    facade.get<Answer>(`${GAMIFICATION}/challenges/landing-page`),

  getCreatorLevelLanding: <Answer>({ hostId }: { hostId: string }) =>
    facade.get<Answer>(GAMIFICATION + address`/creators/${hostId}/levels/landing`),

  // The two ids aren't interchangeable: the host's goes into the path, the live stream's into the
  // query.
  getCreatorLevelTopSupporters: <Answer>(live: { livestreamId: string; hostId: string }) =>
    facade.get<Answer>(
      GAMIFICATION +
        address`/users/top-supporters/${live.hostId}?livestreamId=${live.livestreamId}`,
    ),

  // The user's items

  getActiveItems: <Answer>() =>
    facade.get<Answer>(`${ownItemsAddress()}/summary`, { awaitsRecord: true }),

  // "user-items-page" stands beside "user-items" and not below it, so ownItemsAddress can't serve
  // as the base. An undefined trackingId is dropped from the query.
  getUserItemsByTabId: <Answer>({ tabId, trackingId }: { tabId: string; trackingId?: string }) =>
    facade.get<Answer>(
      GAMIFICATION + address`/users/${getUserId()}/user-items-page/item-tabs/${tabId}`,
      { params: { trackingId }, awaitsRecord: true },
    ),

  // The flag becomes one of two action names: false sends INACTIVATE_USER_ITEM. Without a referrer
  // the body holds the action alone.
  toggleItemActiveState: (trackingId: string, activate: boolean, referrer?: string) =>
    facade.patch(ownItemsAddress() + address`/${trackingId}`, {
      action: activate ? 'ACTIVATE_USER_ITEM' : 'INACTIVATE_USER_ITEM',
      referrer,
    }),

  // Unlike the single toggle, this takes the action's name as it is sent, so the caller must spell
  // it as the server expects. One action applies to the whole list.
  toggleItemActiveStateBatch: (trackingIds: string[], action: string) =>
    facade.patch(`${ownItemsAddress()}/batch`, { trackingIds, action }),

  // The tracking id names the item in the path, and the body says in which live stream it is
  // played.
  playEntryEffect: (effect: { livestreamId: string; trackingId: string }) =>
    facade.patch(
      ownItemsAddress() + address`/${effect.trackingId}/use`,
      { livestreamId: effect.livestreamId },
      { isQuiet: true },
    ),

  /** The server names the next page's offset, and none after the last page. */
  fetchLiveSpotTransactionHistory: <Answer>(page?: { offset?: number | string }) =>
    facade.get<Answer>(`${GAMIFICATION}/live-spot/transaction-history`, {
      params: { offset: page?.offset ?? 0 },
    }),

  // Express pass, entry effects and the store

  entryEffectCheckout: <Answer>({ storeItemId }: { storeItemId: string }) =>
    facade.get<Answer>(GAMIFICATION + address`/express-pass/checkout?storeItemId=${storeItemId}`),

  /** The checkout's answer names the address, which may be a whole one. */
  expressPassAction: (actionUrl: string, meta: object) =>
    facade.put(actionUrl, { meta }, { isQuiet: true }),

  fetchEntryEffectCarouselItems: <Answer>() =>
    facade.get<Answer>(`${GAMIFICATION}/entry-animation/carousel`),

  // The item id belongs to the path, in contrast to fetchStoreItem, which sends its ids as a query
  // to another service.
  fetchStoreIteWithMeta: <Answer>({ itemId }: { itemId: string }) =>
    facade.get<Answer>(GAMIFICATION + address`/items/${itemId}/popup`),

  // The request goes out unchanged as the body, so its field names are those that the server
  // reads. One purchase can hold several items, each with its own quantity.
  purchaseEntryEffect: (request: {
    items: { itemId: string; quantity: number }[];
    meta?: { storeFunnelId?: string };
  }) => facade.post(`${GAMIFICATION}/items/purchase`, request, { isQuiet: true }),

  // Takes a single string even for several ids, so joining them is up to the caller.
  fetchStoreItem: <Answer>({ itemIds }: { itemIds: string }) =>
    facade.get<Answer>('/store-service/v1/public/items/meta', { params: { itemIds } }),
};
