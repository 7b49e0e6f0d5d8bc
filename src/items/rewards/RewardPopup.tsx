interface RewardPopupProps {
  nextLevelXp?: number;
  currentLevelXp?: number;
  /** The goal is a level, not points. */
  isCreatorLevel?: boolean;
  nextLevelId?: number;
  isChallenges?: boolean;
}

/** Shows the reward of `selectedRewardAtom`, if there is one, over the whole screen. */
export function RewardPopup(_props: RewardPopupProps) {
  return null;
}
