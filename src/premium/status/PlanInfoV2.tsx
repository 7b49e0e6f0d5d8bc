/** The same in the newer look, for Zubi Blue. */
export function PlanInfoV2() {
  return null;
}
