export function EarningsChart() {
  return null;
}
