export function OpinionBattleLeaderboard() {
  return null;
}
