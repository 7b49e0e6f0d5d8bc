import type { BattleData } from '../../app/componentData';
import type { GiftingTrayBannerRedirectionType, PickerMethod } from '../../app/constants';
import type { AdditionalUserBadges, UserGamification } from '../../app/user/badges';

// Gifts and the tray that offers them

/** Where in the tray a gift was picked, for analytics. */
export interface GiftPlace {
  categoryName: string;
  categoryIndex: number;
  /** Among the gifts of its category; banners don't count. */
  giftIndex: number;
}

/** One gift of the tray, as the server describes it. A picked one knows its place, too. */
export interface GiftData extends Partial<GiftPlace> {
  /** Unique within a list; "BANNER" marks the record that holds the tray's banners. */
  giftId: string;
  giftName?: string;
  thumb?: string;
  /** Price of one gift, in coins. */
  inFlowCurrency?: number;
  /** Takes the price's place when present. */
  discountPrice?: number;
  slab?: string;
  extraGiftMeta?: ExtraGiftMeta;
  lockMeta?: GiftLock;
  /** The variants of a themed gift. */
  themedSubGifts?: GiftData[];
  /** The variant that the tile shows. */
  relevantThemedGiftId?: string;
  /** Gift ids in the order in which the variants are shown. */
  themedSubGiftsOrdering?: string[];
  banners?: GiftTrayBanner[];
}

export type SelectedGift = GiftData & GiftPlace;

export interface ExtraGiftMeta {
  /** Animated, and shown in place of `thumb`. */
  thumbnailPreviewUrl?: string;
  themeIndicatorColor?: string;
  androidAudioUrl?: string;
  iosAudioUrl?: string;
  isLensGift?: boolean;
  isThemeGift?: boolean;
  /** What a themed variant costs on top. */
  extraAmount?: number;
  // What the host needs to play the gift's animation.
  mp4Url?: string;
  previewUrl?: string;
  previewBackgroundUrl?: string;
  version?: number | string;
  lengthRatio?: number;
  breadthRatio?: number;
  itemDuration?: number | string;
}

/** The gift is locked while the user's level is below `minLevelId`. */
export interface GiftLock {
  minLevelId?: number;
  lockIconUrl?: string;
  badgeUrl?: string;
  sticker?: { text?: string; color?: string };
}

export interface GiftTrayBanner {
  url: string;
  deepLinkInfo?: { redirectionType: `${GiftingTrayBannerRedirectionType}`; url: string };
}

/** One page of gifts for each category that was asked for, with the settings of the tray. */
export interface GiftsData {
  categories: GiftCategory[];
  banners?: GiftTrayBanner[];
  flashSaleInfo?: FlashSaleInfo;
  /** The numbers that the drop-down offers. */
  pickerValues?: number[];
  pickerMethod?: `${PickerMethod}`;
  /** The highest number of gifts in one go. */
  maxValue?: number;
  tournamentId?: string;
  /** The category that the tray opens on. */
  defaultCategory?: string;
  isThemedGiftsEnabled?: boolean;
}

export interface GiftCategory {
  category: string;
  displayName: string;
  giftList?: GiftData[];
}

/** A category as the tray holds it. */
export interface GiftingSheetCategory extends GiftCategory {
  giftList: GiftData[];
  /** The page to ask for next, -1 after the last. */
  pageNo: number;
  /** 1 when `giftList` begins with the tray's banners, else 0. */
  numOfBannersInGiftList: number;
}

export interface FlashSaleInfo {
  description?: string;
  /** When the sale ends, in milliseconds since 1970. */
  timer?: number;
  /** The picture that marks a discounted gift. */
  tag?: string;
}

export interface SupportTooltipConfig {
  /** How often it may show, and how many days apart. */
  maxCount?: number;
  dateCount?: number;
  message?: string;
}

// Sending a gift

type BattleMeta = Pick<BattleData, 'battleId' | 'battleType' | 'opinionId' | 'selectedOpinion'>;

/** What a gift in a live stream tells the server. */
export interface LiveGiftBody {
  receiverId: string;
  receiverRole?: 'Host' | 'Cohost';
  /** Only with themed gifts. */
  storeFunnelId?: string;
  quantity: number;
  battleMeta?: BattleMeta;
  secondaryBattleMeta?: BattleMeta;
}

/** The same for a short video. */
export interface FeedGiftBody {
  entityId: string;
  source: string;
  quantity: number;
  giftId: string;
  receiverId: string;
  giftName?: string;
  inFlowCurrency?: number;
  thumb?: string;
  topicOwner: string;
  /** The optional comment. */
  oc: string;
  storeFunnelId?: string;
}

export type SendGiftParams =
  | { isVgFeed: true; body: FeedGiftBody }
  | {
      isVgFeed: false;
      body: LiveGiftBody;
      urlParams: { livestreamId: string; giftId: string };
    };

/** A sent gift as the live room shows it. */
export interface LiveGiftComment {
  commentId: string;
  livestreamId: string;
  authorId: string;
  createdAt: number;
  content: { giftId: string; quantity: number; giftMeta: GiftCommentMeta };
  /** The gift earned its sender a flyer. */
  gamification?: { items?: { gifterFlyer?: { id?: string } } };
}

export interface GiftCommentMeta {
  name?: string;
  giftThumb?: string;
  giftPrice?: number;
  senderHandle?: string;
  profilePic?: string;
  receiverId?: string;
  receiverHandle?: string;
  category?: string;
  timestamp?: number;
  receivingTime?: number;
  outFlowCurrency?: number;
  androidAppVersion?: number;
  /** How big the room shows a gift of this worth. */
  slabMeta?: {
    slab?: string;
    minRange?: number;
    maxRange?: number;
    animationDuration?: number;
    totalDuration?: number;
    size?: string;
    animationArea?: string;
    blackOverlay?: boolean;
    height?: number;
    width?: number;
  };
  extraGiftMeta?: ExtraGiftMeta;
}

/** The comment under a short video that a gift became. */
export interface FeedGiftComment {
  cid: string;
  [field: string]: unknown;
}

export type GiftSendResponse = LiveGiftComment | FeedGiftComment;

// What the host of a live stream was given

export interface ReceivedGiftsResponse {
  data: ReceivedGiftsData;
  /** The server's clock. */
  epochTimestamp: number;
}

export interface ReceivedGiftsData {
  /** Of the next page; -1 after the last. */
  offset?: number;
  giftHistory: ReceivedGiftRecord[];
  /** All that the stream has earned. */
  outFlowCurrency?: number;
  /** Rows show what the gifts are worth, not their names. */
  received_gifts_denominations?: boolean;
  flashSaleGifts?: { giftList?: GiftData[]; title?: string; titleTag?: string };
}

export interface ReceivedGiftRecord {
  senderHandle: string;
  profilePic: string;
  giftName?: string;
  giftThumb: string;
  quantity?: number;
  /** Worth of all the record's gifts together. */
  outFlowCurrency: number;
  totalGifted?: number;
  timestamp: number;
}

// Who gives most

export interface GifterLeaderboardRecord {
  userId: string;
  /** From 1; absent on rows without a place. */
  position?: number;
  userMeta?: { profilePic?: string; userHandle?: string };
  /** Coins. */
  giftedAmount: number;
  /** Some boards don't tell. */
  followStatus?: boolean;
  gamification?: UserGamification;
  additionalUserBadge?: AdditionalUserBadges;
}

export interface GifterLeaderboardPage {
  records?: GifterLeaderboardRecord[];
  /** The viewer's own row. */
  viewerInfo?: GifterLeaderboardRecord;
  /** Of the next page; -1 after the last. */
  offset: number;
}

export interface GifterLeaderboard extends GifterLeaderboardPage {
  id: string;
  titleText?: string;
}

/** A board as far as it is loaded. The viewer's row comes last until a page brings it. */
export interface GiftingLeaderboard extends GifterLeaderboard {
  records: GifterLeaderboardRecord[];
  /** The board belongs to a live stream or to a short video. */
  livestreamId?: string;
  postID?: string;
  /** The last page's user ids, with commas between them. */
  filterUserIds: string;
  /** The viewer receives these gifts. */
  isHost: boolean;
  /** The next page is on its way. */
  loading: boolean;
  /** It was asked for, and didn't come. */
  hasFailed?: boolean;
  /** One of the server's rows is the viewer's. */
  currentUserExist: boolean;
}

export interface GiftingLeaderboardTab {
  title: string;
  /** Both are the board's id. */
  key: string;
  value: string;
}

export interface GiftingLeaderboardTabSet {
  leaderBoards: GiftingLeaderboardTab[];
  /** Milliseconds since 1970. */
  updatedAt: number;
}

export interface LiveLeaderboards {
  leaderboards?: GifterLeaderboard[];
  userRole?: string;
}

export interface VideoLeaderboards {
  /** By "video" for the video itself, and other names for its creator. */
  leaderboards?: Record<string, GifterLeaderboard[]>;
}

export interface LiveInvitation {
  urlParams: { livestreamId: string };
  body: { memberId: string };
  queryParams: object;
}
