export function LeagueErrorScreen() {
  return null;
}
