/**
 * Gives React null, so nothing of it appears on screen.
 */
export function TopSupporters() {
  return null;
}
