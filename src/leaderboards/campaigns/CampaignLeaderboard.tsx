export function CampaignLeaderboard() {
  return null;
}
