export function CreatorLevelsFaq() {
  return null;
}
