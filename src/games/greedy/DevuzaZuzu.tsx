/** The betting game: players bid on foods, and the server draws one. */
export function DevuzaZuzu() {
  return null;
}
