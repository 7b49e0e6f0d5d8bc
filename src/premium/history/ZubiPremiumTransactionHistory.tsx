/** What the user has paid for the plans. */
export function ZubiPremiumTransactionHistory() {
  return null;
}
