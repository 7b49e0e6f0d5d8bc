import type { GamificationReward } from '../../items/types';

// What the server tells of a streak. It leaves out whatever doesn't apply.

/** One day of a streak. Moments are milliseconds since 1970. */
export interface StreakDay {
  /** Its number on the preview's track. */
  track?: number;
  /** Its number on the journey, from 1. */
  streakNumber?: number;
  status?: 'COMPLETED' | 'PENDING' | (string & {});
  /** Today. */
  currentDay?: boolean;
  hasRewards?: boolean;
  /** Stands in the row of days under the journey. */
  showInDailyTrack?: boolean;
  badgeIconUrl?: string;
  /** Stands in place of a badge. */
  title?: string;
  subtitle?: string;
  /** When the day ends, on the server's clock. */
  expiresAt?: number;
  /** The server's clock at its answer. */
  serverTime?: number;
  rewards?: { meta?: { thumb?: string } }[];
}

interface StatusText {
  subTitle?: string;
  color?: string;
}

export interface ReviveOption {
  /** There is something to revive. */
  show?: boolean;
  title?: string;
  badgeIconUrl?: string;
  backgroundColor?: string;
  /** Behind the title while nothing is offered. */
  backgroundUrl?: string;
  /** The price, and whether the viewer can pay it. */
  button?: { title?: string; isCheersAvailable?: boolean };
}

export interface Streak {
  id?: string;
  title?: string;
  /** From the first day on. */
  historicalMeta?: StreakDay[];
  userStreakMeta?: {
    /** The track number of the day in progress. */
    ongoingTrack?: number;
    /** "COMPLETED" once all days are. */
    status?: string;
    rewards?: { status?: string }[];
  };
  uiConfig?: {
    header?: { label?: string };
    title?: string;
    subtitle?: string;
    pendingStreaks?: StatusText;
    pendingRewards?: StatusText;
    completed?: StatusText;
    /** Another day was reached, which nobody has celebrated yet. */
    streakUpAnimation?: boolean;
    /** Six hexadecimal digits. */
    rewardBackgroundColor?: string;
  };
  streakReviveOption?: ReviveOption;
  rewards?: GamificationReward[];
}

export interface StreakAnswer {
  data?: { streaks?: Streak };
}
