import type { PremiumPlan } from '../types';

export interface PlanChoice {
  selectedOption?: PremiumPlan;
  handleOptionSelect: (plan: PremiumPlan) => void;
}

/** The plans on sale. All else it reads from the premium page. */
export function PremiumInfoVariant(_: PlanChoice) {
  return null;
}
