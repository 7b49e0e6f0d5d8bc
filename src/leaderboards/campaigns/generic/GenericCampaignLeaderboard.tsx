export function GenericCampaignLeaderboard() {
  return null;
}
