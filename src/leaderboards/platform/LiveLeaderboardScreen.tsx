export function LiveLeaderboardScreen() {
  return null;
}
