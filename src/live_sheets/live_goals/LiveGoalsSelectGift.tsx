/**
 * Draws nothing; it takes no props and holds no state.
 */
export function LiveGoalsSelectGift() {
  return null;
}
