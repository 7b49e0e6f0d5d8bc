/** What a creator has paid for the promotion of live streams. */
export function LiveSpotTransactionHistory() {
  return null;
}
