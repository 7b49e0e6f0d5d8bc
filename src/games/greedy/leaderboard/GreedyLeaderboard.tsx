/** The game’s own boards. */
export function GreedyLeaderboard(_: { close: () => void; openFaq: () => void }) {
  return null;
}
