/** The best families. */
export function FamilyLeaderboard() {
  return null;
}
