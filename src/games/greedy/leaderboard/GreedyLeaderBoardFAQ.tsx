/** How the boards work. */
export function GreedyLeaderBoardFAQ(_: { close: () => void }) {
  return null;
}
