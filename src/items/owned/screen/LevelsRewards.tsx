export function LevelsRewards() {
  return null;
}
