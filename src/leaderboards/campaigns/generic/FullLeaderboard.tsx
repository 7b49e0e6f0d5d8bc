export function FullLeaderboard() {
  return null;
}
