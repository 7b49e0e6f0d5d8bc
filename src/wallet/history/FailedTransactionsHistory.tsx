export function FailedTransactionsHistory() {
  return null;
}
