interface VgEnablerCampaignLeaderboardProps {
  campaignName?: string;
  leaderboardType?: string;
}

export function VgEnablerCampaignLeaderboard(_: VgEnablerCampaignLeaderboardProps) {
  return null;
}
