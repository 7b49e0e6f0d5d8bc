import type { BattleType } from '../app/constants';

/** One cell of the grid. */
export interface ExploreCard {
  cardId: string;
  /** A kind that this version doesn't know keeps its cell and shows nothing. */
  cardType: CardType;
  /** Told when cards are asked after: any other word takes the card off the list. */
  cardStatus?: 'ACTIVE' | (string & {});
  /** A live stream's card has one; the others show all of theirs in turn. */
  cardItems?: ExploreCardItem[];
}

export type CardType = 'LIVESTREAM_CARD' | 'STATIC_BANNER' | 'SCHEDULE_BANNER';

export interface ExploreCardItem {
  itemId: string;
  /** Who is on air, or will be. */
  hostMeta?: { profilePic?: string; handle?: string; verifiedProfile?: boolean };
  /** The server's own; it goes back with the events. */
  feedMeta?: unknown;
  itemMeta?: ExploreItemMeta;
}

export interface ExploreItemMeta {
  // Of a live stream
  livestreamMeta?: {
    deepLink?: string;
    livestreamType?: string;
    title?: string;
    isBattleActive?: boolean;
  };
  battleMeta?: { battleType?: `${BattleType}` };
  topRightElements?: { icon?: string; value?: number | string }[];

  // Of a banner
  bannerMeta?: BannerMeta;

  // Of a live stream that is announced
  scheduleMeta?: {
    scheduleId?: string;
    /** Milliseconds since 1970. */
    scheduleTs?: number;
  };
  /** "SUBSCRIBE_CURRENT" while the viewer has a reminder. */
  subscriptionMeta?: { status?: string };
}

export interface BannerMeta {
  imgUrl?: string;
  action?: string;
  /** A schedule's or a user's. */
  actionId?: string;
  actionUrl?: string;
}

/** Names an item to the server. */
export interface ExploreItemRef {
  cardItemId: string;
  cardType: CardType;
}

export interface ExploreCategories {
  categories?: string[];
  /** The one to open first. */
  activeCategory?: string;
  /** One for all of them. */
  categoryFeedType?: string;
}

/** The category whose feed a page shows. A page without one has the server's own mixture. */
export interface FeedCategory {
  name: string;
  type: string;
  /** Its place among the tabs; -1 without category. */
  index: number;
}

export const NO_CATEGORY: FeedCategory = { name: '', type: '', index: -1 };
