/** Title and controls, and what the player has and has won. */
export function GreedyGameHeader(_: {
  onClose: () => void;
  openFaq: () => void;
  openLeaderboard: () => void;
}) {
  return null;
}
