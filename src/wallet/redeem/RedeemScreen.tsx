export function RedeemScreen() {
  return null;
}
