export function MiniProfile() {
  return null;
}
