/** The games of a live stream. */
export function GameCenter() {
  return null;
}
