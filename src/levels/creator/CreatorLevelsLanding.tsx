export function CreatorLevelsLanding() {
  return null;
}
