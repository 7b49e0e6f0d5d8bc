export function CashoutVerificationStatus() {
  return null;
}
