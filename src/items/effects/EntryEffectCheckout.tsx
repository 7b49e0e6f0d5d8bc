export function EntryEffectCheckout() {
  return null;
}
