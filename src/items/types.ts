import type { BoosterLook } from './owned/boosterLook';

// What a user owns, and what they may come to own. Servers leave out whatever doesn't apply.

export interface ItemMeta {
  iconUrl?: string;
  itemName?: string;
  levelName?: string;
  /** Drawn over a locked item. */
  lockIconUrl?: string;
  previewVideoUrl?: string;
  extraMeta?: BoosterLook;
}

/** One owned copy of something that the store sells or a level brings. */
export interface UserStoreItem {
  itemId?: string;
  /** Tells this copy from all others. */
  trackingId?: string;
  /** "RECHARGE_BONUS", "CHEERS_BACK", "XP_BOOSTER", or a kind that nothing here depends on. */
  itemType?: string;
  itemMeta?: ItemMeta;
  /** 0: as often as one likes. */
  maxUseCount?: number;
  currUseCount?: number;
  /** How much the item gives at most: coins or points. */
  maxUsageLimit?: number;
  currLimitUsed?: number;
  /** Milliseconds since 1970. */
  ownershipExpiresAt?: number;
  lockStatus?: boolean;
}

export type ItemAction =
  | 'ACTIVATE_USER_ITEM'
  | 'INACTIVATE_USER_ITEM'
  | 'ACTIVE_USER_ITEM'
  | 'COLLECT_USER_ITEM'
  | 'COLLECTED_USER_ITEM'
  | 'REDIRECT_RECHARGE_BOTTOMSHEET'
  | 'REDIRECT_GIFTING_BOTTOMSHEET';

/** A place in one of the lists of owned items. */
export interface UserItemEntry {
  /** The item of a tab, or a reward to collect. */
  storeItem?: UserStoreItem;
  /** In the summary: the one of its kind that is in use. */
  activeItem?: UserStoreItem;
  /** Stands where the item has nothing to show. */
  itemNAPlaceholder?: { iconUrl?: string; itemName?: string; heading?: string };
  /** Takes the place of a countdown. */
  expiryFallback?: { heading?: string };
  cta?: { action?: ItemAction; text?: string; disabled?: boolean };
  /** What is asked before a booster starts. */
  popup?: { title?: string; subTitle?: string; pointsDescription?: string };
  totalAvailable?: number;
  isDisabled?: boolean;
  /** In the summary: the tab that holds all items of the kind. */
  tabId?: string;
  itemType?: string;
}

export interface ZeroState {
  imageUrl?: string;
  description?: string;
}

export interface UserItemsSection {
  /** "ACTIVE_ITEM_SECTION" at the head of a tab shows the item in use as a banner. */
  sectionType?: string;
  sectionLabel?: string;
  sectionHeading?: string;
  sectionItems?: UserItemEntry[];
  sectionItemsZeroState?: ZeroState;
  /** Its items start only after a question. */
  isPopupEnabled?: boolean;
  /** While one is in use, no other can take its place. */
  canNotDeactivate?: boolean;
}

export interface UserItemsTabPage {
  /** These share one item in use. */
  sections?: UserItemsSection[];
  /** Each of these has its own. */
  noBannerSections?: UserItemsSection[];
  sectionsZeroState?: ZeroState;
}

/** Something to win, as levels, challenges, streaks and passes name it. */
export interface GamificationReward {
  rewardId?: string | number;
  rewardName?: string;
  /** Its name in a live streak. */
  rewardTitle?: string;
  rewardDescription?: string;
  rewardType?: string;
  rewardSubtype?: string;
  /** "LOCKED" until it is won. */
  rewardStatus?: string;
  itemMeta?: ItemMeta;
  rewardMeta?: { text?: string };
  /** How long it will be good for, in milliseconds. */
  expiry?: number;
  trackingId?: string;
  /** Set by the challenges page. */
  isTaskCompleted?: boolean;
  /** Set by whoever opens the popup: it says what is missing for the reward. */
  showGoalProgressTextPopup?: boolean;
}
