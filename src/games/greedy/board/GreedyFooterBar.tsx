/** The chips, and what has won lately. */
export function GreedyFooterBar() {
  return null;
}
