/** The best members, on the page of their family. */
export function MemberLeaderboardSection() {
  return null;
}
