/**
 * Takes no props and returns null, so nothing is drawn.
 */
export function LiveStreakV2() {
  return null;
}
