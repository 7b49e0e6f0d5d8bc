export function EntryEffect() {
  return null;
}
