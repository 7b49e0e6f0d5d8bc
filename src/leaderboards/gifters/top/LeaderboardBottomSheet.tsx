export function LeaderboardBottomSheet() {
  return null;
}
