/** One family: who it is, and what its members have achieved. */
export function ZubiFamilies() {
  return null;
}
