/** A picture that explains, in a step of that kind. */
export function StepOnboardingBanner() {
  return null;
}
