/** Tells newcomers what a family is. */
export function FamilyOnBoarding() {
  return null;
}
