export function LiveLeaderboardFAQScreen() {
  return null;
}
