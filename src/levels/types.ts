import type { ExpressPassConfig } from '../items/pass/types';
import type { GamificationReward } from '../items/types';
import type { SvgProgressBarProps } from '../ui/SvgProgressBar';

// What the servers tell about levels, for viewers and for creators. They leave out whatever doesn't apply.

/** Something to do for points. The pages call it a challenge. */
export interface LevelTask {
  taskId: string;
  name?: string;
  description?: string;
  iconUrl?: string;
  curCount?: number;
  targetCount?: number;
  /** Points for viewers, mints for creators. */
  pointsToCredit?: number;
  /** The server names the link to open. */
  actionRequired?: boolean;
  /** Sent back as it came, with whatever else it holds. */
  actionMeta?: { actionType?: string };
  /** Where the task can be done. */
  redirection?: string;
}

export type TaskBarGradient = NonNullable<SvgProgressBarProps['taskBarGradient']>;

export interface LevelEntry {
  /** From 1. */
  levelId?: number;
  name?: string;
  /** With so many points it begins. */
  minPoints?: number;
  iconUrl?: string;
}

/** A level with what it brings. */
export interface LevelPreview extends LevelEntry {
  rewards?: GamificationReward[];
  landingPageConfigs?: { theme?: { background?: { imageUrl?: string } } };
}

export interface LevelProfile {
  curPoints?: number;
  curLevel?: LevelEntry;
  /** There may be none after the highest. */
  nextLevel?: LevelEntry;
  /** The number of the highest level. */
  maxLevel?: number;
  isCurrentLevelHighest?: boolean;
  // Creators only
  pointsEarnedAtCurrentLevel?: number;
  pointsRequiredForNextLevel?: number;
}

/** A reward of the level just reached, which runs out at a fixed time. */
export interface CurrentReward extends Omit<GamificationReward, 'expiry'> {
  /** Milliseconds since 1970. */
  expiry?: number;
}

export interface ProgressBarTheme {
  background?: { imageUrl?: string; imageUrlV2?: string };
  progressColor?: string;
  title?: string;
}

export interface LandingPageConfigs {
  theme?: {
    background?: { imageUrl?: string };
    progressBar?: ProgressBarTheme;
    /** Of the button in a task's popup. */
    color?: string;
  };
  levelUpAnimation?: { showAnimation?: boolean; claimRewardEnabled?: boolean };
  nextSeasonAssets?: { previewVideoUrl?: string };
  taskBar?: TaskBarGradient;
  // Creators only
  heading?: string;
  title?: string;
  profilePic?: string;
  topSupporterRewardsHeader?: string;
}

export interface UnclaimedRewardsConfig {
  title?: string;
  subTitle?: string;
}

export interface OnboardingCard {
  itemUrl?: string;
  /** Milliseconds. */
  scrollTime?: number;
}

interface FooterButton {
  text?: string;
  color?: string;
}

export interface OnboardingFooter {
  heading?: string;
  description?: string;
  levelButton?: FooterButton;
  nextButton?: FooterButton;
}

export interface LevelsLandingData {
  profile?: LevelProfile;
  landingPageConfigs?: LandingPageConfigs;
  rewards?: {
    /** Of the next level. */
    upcomingRewards?: GamificationReward[];
    currentRewards?: CurrentReward[];
    /** Creators only. */
    topSupporterRewards?: GamificationReward[];
  };
  tasks?: { activeTasks?: LevelTask[] };
  unclaimedRewardsConfig?: UnclaimedRewardsConfig;
  expressPassConfig?: ExpressPassConfig;
  levelsAndBadgesOnboarding?: {
    /** So many openings on this device show it. */
    maxCount?: number;
    carousel?: OnboardingCard[];
    footer?: OnboardingFooter;
  };
}
