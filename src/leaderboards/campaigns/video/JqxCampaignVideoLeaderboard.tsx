export function JqxCampaignVideoLeaderboard() {
  return null;
}
