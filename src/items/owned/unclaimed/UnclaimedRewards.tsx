interface UnclaimedRewardsProps {
  tabId: string;
  handleClaimRewardClose: () => void;
}

export function UnclaimedRewards(_props: UnclaimedRewardsProps) {
  return null;
}
