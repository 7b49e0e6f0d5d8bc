/** What a creator has paid for the promotion of videos. */
export function SpotTransactionHistory() {
  return null;
}
