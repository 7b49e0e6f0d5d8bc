import type { Standing } from '../trackLevels';
import type { CurrentReward } from '../types';

interface LevelUpPopupProps extends Standing {
  currentLevelId?: number;
  currentRewards?: readonly CurrentReward[];
}

/** Greets a viewer at a new level, and shows what it has brought. */
export function LevelUpPopup(_: LevelUpPopupProps) {
  return null;
}
