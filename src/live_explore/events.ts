/*
 * Shapes what happens in the explorer into analytics events and passes them to EventModule. Each
 * event starts from a shared head and adds fields of the visit that the caller hands in, so
 * nothing about the visit is stored here. Two factories fix an event id or type once and return
 * the function that sends it; card taps and views thereby share one set of fields.
 */
import { EventModule } from '../app/analytics/EventModule';
import { LIVE_EXPLORE_REFERRAL } from '../app/constants';
import { getSessionId, getUserId } from '../app/user/identity';
import type { ExploreCard, ExploreCardItem, FeedCategory } from './types';
import type { ExploreBaseData } from './visit';

/**
 * A function and not a constant: session and user are read anew for each event, so a change of
 * user shows in the next one.
 */
const head = (eventId: number) => ({ eventId, sessionId: getSessionId(), userId: getUserId() });

/**
 * Everything is optional, because the host's answer after a trip to its feed is spread into this
 * as well as a full visit.
 */
interface Opening {
  exploreUniqueId?: string;
  referrer?: string;
  networkType?: string;
  liveSessionId?: string;
}

/**
 * Picks its fields by name, so whatever else the caller's object carries stays out of the event.
 */
export function liveExploreOpenedEvent({
  exploreUniqueId,
  referrer,
  networkType,
  liveSessionId,
}: Opening) {
  EventModule.trackLivestreamEvents({
    ...head(1188),
    type: 'Opened',
    exploreUniqueId,
    referrer,
    networkType,
    liveSessionId,
  });
}

/** How the first cards came: `apiLoadTime` in milliseconds. */
function loadedEvent(type: 'Rendered' | 'Failed') {
  return (visit: Opening, apiLoadTime: number) =>
    EventModule.trackLivestreamEvents({
      ...head(1188),
      type,
      exploreUniqueId: visit.exploreUniqueId,
      apiLoadTime,
      referrer: visit.referrer,
      networkType: visit.networkType,
      liveSessionId: visit.liveSessionId,
    });
}
/**
 * Shares its event id with the opening and the failure; the type tells the three apart.
 */
export const liveExploreRenderedEvent = loadedEvent('Rendered');
export const liveExploreFailedEvent = loadedEvent('Failed');

/**
 * The store passes the item id of the first card's first item here, such as "live-0", and not the
 * id of the card.
 */
export function liveExploreRefreshEvent(visit: ExploreBaseData, firstCardId?: string) {
  EventModule.trackLivestreamEvents({
    ...head(1189),
    exploreUniqueId: visit.exploreUniqueId,
    firstCardId,
    networkType: visit.networkType,
    liveSessionId: visit.liveSessionId,
  });
}

interface CardItemEvent {
  visit: ExploreBaseData;
  card: ExploreCard;
  /** Its place in the category's list. */
  cardIndex: number;
  item: ExploreCardItem;
  category: FeedCategory;
}

/**
 * Positions count from zero: the fourth card of a list is sent as "P3".
 */
function cardEvent(eventId: number) {
  return ({ visit, card, cardIndex, item, category }: CardItemEvent) =>
    EventModule.trackEventV2({
      ...head(eventId),
      exploreUniqueId: visit.exploreUniqueId,
      cardId: card.cardId,
      cardType: card.cardType,
      cardPosition: `P${cardIndex}`,
      cardItemId: item.itemId,
      meta: item.feedMeta,
      liveSessionId: visit.liveSessionId,
      networkType: visit.networkType,
      categoryName: category.name,
      categoryPosition: category.index,
    });
}
export const liveExploreCardTapEvent = cardEvent(1190);
/**
 * The store sends this once per item and list; it remembers the seen item ids until a new list
 * arrives.
 */
export const liveExploreCardViewEvent = cardEvent(1192);

export function liveExploreExitEvent({ liveSessionId, liveSessionTimeSpent }: ExploreBaseData) {
  EventModule.trackLivestreamEvents({
    ...head(1193),
    type: 'Exit',
    liveSessionId,
    timespent: liveSessionTimeSpent,
    referrer: LIVE_EXPLORE_REFERRAL,
    currentScreen: LIVE_EXPLORE_REFERRAL,
  });
}
