/** Asks whoever leaves while their bids are in play. */
export function LeaveNowBanner() {
  return null;
}
