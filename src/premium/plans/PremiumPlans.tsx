import type { PlanType } from '../constants';
import type { PremiumPlan } from '../types';

interface PremiumPlansProps {
  option: PremiumPlan;
  selectedOption?: PremiumPlan;
  onSelect: (plan: PremiumPlan) => void;
  /** Decides how the price is written, and the colour of the selected card. */
  planType: PlanType;
}

/** The card of one plan. */
export function PremiumPlans(_: PremiumPlansProps) {
  return null;
}
