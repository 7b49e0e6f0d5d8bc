import type { PlanChoice } from '../plans/PremiumInfoVariant';

/** What the user has, and how to have it for longer. */
export function ControlBody(_: PlanChoice) {
  return null;
}
