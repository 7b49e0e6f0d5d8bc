/** Sells the premium plans, and shows what the user has of them. */
export function ZubiPremium() {
  return null;
}
