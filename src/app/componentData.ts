import type { BattleType } from './constants';
import type { RechargeOption } from './rechargeOption';

/**
 * What the host sends with each screen that it opens. Every group may be missing, and the host may
 * send more than is listed here.
 */
export interface ComponentData {
  /** The screen or place that opened this one. */
  referer?: string;
  /** The screen that the user came from. */
  currentScreen?: string;
  /** The screen of ours that this record is from. */
  current_screen?: string;
  liveStreamData?: LiveStreamData;
  virtualGiftingData?: VirtualGiftingData;
  battleData?: BattleData;
  opinionBattle?: OpinionBattle;
  paymentData?: PaymentData;
  liveExploreData?: LiveExploreData;
  miniProfileData?: MiniProfileData;
  scheduleData?: ScheduleData;
  storeData?: StoreData;
  topicData?: { topics?: LiveTopic[]; selectedTopicIds?: string[] };
  streakData?: { streakId?: string };
  liveGoalsData?: LiveGoal;
  /** How many gifts a live goal may ask for: "slab" and the gift's slab lead to the numbers. */
  slabQuantityConfig?: Record<string, (number | string)[] | undefined>;
  /** The games of the live stream: the first on Android, the second on iOS. */
  vgGameList?: LiveGame[];
  gamesData?: LiveGame[];
  spotId?: string;
  liveSpotTrackingId?: string;
  shouldRemoveExtraTapableArea?: boolean;
}

export interface LiveStreamData {
  liveStreamId?: string;
  hostId?: string;
  hostHandle?: string;
  hostStatus?: string;
  livestreamStatus?: string;
  userRole?: string;
  screenMode?: string;
  noOfCohost?: number;
  isSuperPolice?: boolean;
  freeCheersEnabled?: boolean;
  freeCheersSource?: string;
  networkType?: string;
  networkBitrate?: number;
  networkBitrateAudio?: number;
  liveFeedRequestId?: string;
  totalEarnings?: number;
  generatorMeta?: unknown;
  /** What to say about themed gifts, and after how many sent gifts no more. */
  giftThemeMeta?: { disclaimer?: { showCount?: number; text?: string } };
  viewersCount?: number;
  referrerComponent?: string;
}

export interface VirtualGiftingData {
  receiverId?: string;
  receiverHandle?: string;
  source?: string;
  entityId?: string;
  svgFeedTrayHeightVariant?: string;
}

export interface BattleData {
  battleId?: string;
  battleType?: BattleType;
  secondaryBattleId?: string;
  secondaryBattleType?: BattleType;
  creatorBattleHostId?: string;
  creatorBattleOpponentHostId?: string;
  opinionId?: string;
  selectedOpinion?: string;
  opinionColorCode?: string;
  opinionBattle?: OpinionBattle;
}

export interface OpinionBattle {
  selectedOpinionId?: string;
  opinions?: { opinionId: string; text?: string }[];
  [field: string]: unknown;
}

export interface PaymentData {
  /** "AmountPayment" when the payment sheet has to ask for the payment methods itself. */
  initialStep?: string;
  commonBodyData?: { entity?: string; [field: string]: unknown };
  /** The host's own note, handed back with the result. */
  redirectionMetaData?: string;
  /** Coins. */
  requiredAmount?: number;
  /** What is paid for, where the user hasn't chosen a pack. */
  rechargeOption?: RechargeOption;
  isSubscription?: boolean;
  successRedirectionCtaText?: string;
}

/** One visit to the explore page, as the host counts them. */
export interface LiveExploreData {
  liveSessionId?: string;
  exploreUniqueId?: string;
  networkType?: string;
  liveSessionTimeSpent?: number;
  /** The live streams that the host's feed held, by their item ids. */
  liveStreamList?: string[];
  /** Headers for the feed's requests. Links bring them, so anybody may have written them. */
  extraParam?: Record<string, unknown>;
  /** How many live streams go along when one is opened, and how many of them stand before it. */
  live_feed_sync?: { total_lives_cnt?: number | string; prev_lives_cnt?: number | string };
  activeIndex?: number;
  /** Opened from the host's live icon, which the page then shows in place of its close button. */
  exploreFeedFromLiveIcon?: boolean;
  screencast_livestream?: boolean;
}

/** A game that the live stream offers. */
export interface LiveGame {
  name: string;
  enabled?: boolean;
  icon?: string;
  banner?: string;
  redirectUrl?: string;
}

export interface MiniProfileData {
  memberId?: string;
  commentId?: string;
  commentType?: string;
  position?: number;
  source?: string;
  storeItemId?: string;
  isCohostGiftingEnabled?: boolean;
  isLiveStreakEnabled?: boolean;
  isInAppUpdateAvailable?: boolean;
}

/** So many gifts of one kind, until a live stream's time for them is up. */
export interface LiveGoal {
  heading?: string;
  /** Milliseconds since 1970. */
  endBattleTs?: number;
  target?: number;
  /** Received so far. */
  quantity?: number;
  giftId?: string;
  giftThumb?: string;
  giftName?: string;
  /** Coins for one. */
  giftCheers?: number;
}

export interface ScheduleData {
  prelivestreamId?: string;
  currentScreen?: string;
  /** The host's own spelling. */
  reffererComponentID?: string;
}

/** What a live stream is about. */
export interface LiveTopic {
  topicId: string;
  topicName: string;
  /** Its icon. */
  thumb?: string;
}

export interface StoreData {
  storeItemId?: string;
  storeFunnelId?: string;
  nudgeType?: string;
}
