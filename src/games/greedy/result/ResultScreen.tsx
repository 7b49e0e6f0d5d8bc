/** How the game has ended, for the player and for the best. */
export function ResultScreen() {
  return null;
}
