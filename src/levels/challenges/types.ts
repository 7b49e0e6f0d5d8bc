import type { GamificationReward } from '../../items/types';
import type { LevelTask } from '../types';

/** What the server tells of a user's challenges, one tab for each kind. */
export interface ChallengesAnswer {
  data: { tabs: ChallengeTabRecord[] };
}

export interface ChallengeTabRecord {
  /** Its title, too. */
  tabKey: string;
  uiConfig?: { backgroundUrl?: string; title?: string };
  challenges?: ChallengeRecord[];
}

/** Some tasks with a time limit, and what they bring together. */
export interface ChallengeRecord {
  /** "WEEKLY_CHALLENGE", or a kind that looks like a daily one. */
  type?: string;
  name?: string;
  curCount: number;
  targetCount: number;
  /** Milliseconds. */
  remainingTime?: number;
  rewards?: GamificationReward[];
  tasks?: LevelTask[];
}

export interface Challenge extends ChallengeRecord {
  /** Milliseconds since 1970, by the device's clock. */
  endsAt?: number;
}

export interface ChallengeTab extends ChallengeTabRecord {
  challenges: Challenge[];
}
