/** All members on one board, over the page of their family. The route state says which. */
export function MemberLeaderboardScreen() {
  return null;
}
