// A spot is a paid promotion of some videos. Any field may be missing.

/** What one spot has achieved. */
export interface SpotInsightsRecord {
  latestSpotMeta?: SpotMeta & {
    amount?: number;
    /** "INR" is money, all else is mints. */
    currency?: string;
    videos?: SpotVideo[];
  };
  /** "LIVE" while it runs. */
  status?: string;
  /** Above the videos. */
  header?: string;
  disclaimer?: string;
  /** On the button that buys a spot for the same videos. */
  ctaText?: string;
  sponsorMeta?: Sponsor;
  multiDaySpotMeta?: {
    title?: string;
    description?: string;
    status?: string;
    /** Of the status. */
    hexCode?: string;
  };
  audienceType?: Audience;
  goalsInsights?: SpotGoal;
  /** When the figures were counted: milliseconds since 1970. */
  lastUpdatedDesc?: number;
  multiDaySpotInfo?: string;
  spotInsights?: SpotMetric[];
  info?: string;
}

export interface SpotMeta {
  spotId?: string;
  /** Milliseconds since 1970. */
  createdOn?: number;
  couponMeta?: string;
  /** A tag on its row in the list. */
  hint?: string;
}

export interface SpotVideo {
  postId?: number | string;
  thumbnail?: string;
  views?: number | string;
}

export interface Sponsor {
  title?: string;
  handle?: string;
  thumb?: string;
  /** One can thank them. */
  isSponsored?: boolean;
  userId?: number | string;
}

export interface Audience {
  title?: string;
  location?: string;
  /** "Age: 18-24|Interests: Music", or plain words without `targeting`. */
  sheetDescription?: string;
  targeting?: boolean;
}

export interface SpotGoal {
  title?: string;
  text?: string;
  isClickable?: boolean;
  /** A key of `ENGAGEMENT_EVENT_ACTION_MAP`. */
  goalType?: string;
  bottomSheet?: GoalSheet;
}

export interface GoalSheet {
  title?: string;
  text?: string;
  rows?: { title: string; value: number | string }[];
}

export interface SpotMetric {
  type?: string;
  title?: string;
  count?: number | string;
  icon?: string;
  description?: string;
  isClickable?: boolean;
  /** A key of `ENGAGEMENT_EVENT_ACTION_MAP`. */
  engagementType?: string;
}

/** The answer's own word for a failure stands beside the data. */
interface Answer<Data> {
  data: Data;
  error?: unknown;
}

export type SpotInsightsAnswer = Answer<SpotInsightsRecord>;

export type SpotsAnswer = Answer<{
  spotMetas: SpotMeta[];
  title?: string;
  description?: string;
}>;

export interface EngagedUser {
  userId: number | string;
  handle: string;
  profileThumb?: string;
  /** The viewer follows them. */
  follower?: boolean;
}

export type EngagementAnswer = Answer<{
  header?: string;
  engagementList?: EngagedUser[];
  /** Where the next page starts; none follows after 0, -1 or nothing. */
  offset?: number;
}>;
