export function TransactionHistory() {
  return null;
}
