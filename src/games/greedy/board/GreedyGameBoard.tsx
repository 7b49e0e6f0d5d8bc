/** Eight foods around the timer. */
export function GreedyGameBoard() {
  return null;
}
