/** An offer that shows when the game opens, a few times per phone. */
export function PurchaseBanner() {
  return null;
}
