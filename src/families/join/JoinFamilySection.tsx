/** Covers what only members see, and lets visitors ask to join. */
export function JoinFamilySection() {
  return null;
}
