/** Lets players withdraw their bids for a moment after the bidding. */
export function CancelBid() {
  return null;
}
