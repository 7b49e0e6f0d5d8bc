export function ZubiStore() {
  return null;
}
