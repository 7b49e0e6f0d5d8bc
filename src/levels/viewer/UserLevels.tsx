export function UserLevels() {
  return null;
}
