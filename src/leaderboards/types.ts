import type { AdditionalUserBadges, UserGamification } from '../app/user/badges';
import type { WalletBanner } from '../wallet/types';

// Records of every board. Other features show them too, so this file knows no more than it must.

/** One ranked user. */
export interface LeaderboardRecord {
  user_id?: string;
  user_handle?: string;
  full_name?: string;
  profile_pic?: string;
  /** From 1; 0 without a place on this board. */
  rank?: number;
  score?: number;
  is_followed?: boolean;
  follower_counts?: number;
  gamification?: UserGamification;
  additionalUserBadges?: AdditionalUserBadges;
  /** The ranked video, in campaigns. */
  post_id?: string;
  thumb?: string;
  video?: string;
  /** The ranked video, on the platform's board of videos. */
  post_meta?: { id?: string; thumb?: string; viewCount?: number };
}

export interface LeaderboardPage {
  /** Best first. */
  leaderboard_records?: LeaderboardRecord[];
  /** The viewer's own row. */
  viewer_info?: LeaderboardRecord;
  /** Of the next page; 0, negative or absent after the last. */
  offset?: number;
  /** When the places were last worked out: milliseconds since 1970, maybe as a text. */
  last_updated_at?: number | string;
}

/** How a board writes its scores, and what it draws around its first three. */
export interface LeaderboardLook {
  icon?: string;
  prefix?: string;
  suffix?: string;
  /** A value of `LeaderboardMetricType`. */
  metricType?: string;
  /** One ring for each place of the podium. */
  ringIcon?: string[];
}

export interface LeaderboardTabConfig extends LeaderboardLook {
  /** Also names the tab's questions and answers. */
  faqKey: string;
  leaderboardLabel: string;
  subCategories?: LeaderboardSubCategory[];
}

export interface LeaderboardSubCategory {
  leaderboardId: string;
  title: string;
}

export interface LeaderboardConfig {
  leaderboardTabs?: LeaderboardTabConfig[];
  assets?: { description?: string; carousel?: WalletBanner[] };
}

export interface LeaderboardFaqPage {
  carousel?: WalletBanner[];
  title?: string;
  description?: string;
  faqs?: { question: string; answer: string }[];
}

/** Lengths are texts with their unit, such as "203px". */
export type CampaignContentBlock =
  | { type: 'banner' | 'divider'; data?: { url?: string; height?: string } }
  | {
      type: 'video';
      data?: { url?: string; thumb_url?: string; width?: string; height?: string };
    }
  | {
      type: 'paragraph';
      data?: { heading?: string; description?: string; orderedList?: { items?: string[] } };
    }
  | { type: 'leaderboardTopSection'; data?: { heading?: string; description?: string } };

export interface CampaignVideoLeaderboardPage {
  metaData?: {
    bannerDetails?: {
      components?: CampaignContentBlock[];
      leaderboardTopUserAssets?: LeaderboardLook;
    };
  };
  leaderboardDetails?: CampaignLeaderboardDetails;
}

export interface CampaignLeaderboardDetails {
  leaderboard_records?: LeaderboardRecord[];
  currentUserRecord?: LeaderboardRecord;
  /** Of the next page; negative after the last. */
  offset?: number;
}

export interface CampaignLeaderboardPage {
  records?: LeaderboardRecord[];
  /** Of the next page; negative after the last. */
  offset?: number;
}

/** What a page plays over itself; empty texts while nothing plays. */
export interface VideoToPlay {
  videoUrl: string;
  posterUrl: string;
}
