export function CreatorTutorial() {
  return null;
}
