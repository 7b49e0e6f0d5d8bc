import type { GamificationReward } from '../../items/types';
import type { Standing } from '../trackLevels';

interface LevelRewardStripProps extends Standing {
  /** Without it the heading names the level. */
  heading?: string;
  rewardsList: readonly GamificationReward[];
  nextLevelId?: number;
  showUnlocked?: boolean;
  /** The reward's popup says what is missing for it. */
  showGoalProgressTextPopup?: boolean;
}

/** What a level brings. A press on a reward opens the page's reward popup. */
export function LevelRewardStrip(_: LevelRewardStripProps) {
  return null;
}
