export function CashoutVerificationScreen() {
  return null;
}
