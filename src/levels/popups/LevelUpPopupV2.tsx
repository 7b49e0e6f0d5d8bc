import type { Standing } from '../trackLevels';
import type { CurrentReward, UnclaimedRewardsConfig } from '../types';

interface LevelUpPopupV2Props extends Standing {
  currentRewards?: readonly CurrentReward[];
  unclaimedRewardsConfig?: UnclaimedRewardsConfig;
}

/** The greeting whose rewards wait to be collected, all at once. */
export function LevelUpPopupV2(_: LevelUpPopupV2Props) {
  return null;
}
