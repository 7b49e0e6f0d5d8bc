/** What a spot has achieved, and the way to another one. */
export function SpotInsights() {
  return null;
}
