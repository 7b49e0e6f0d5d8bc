import type { PlanType } from '../constants';
import type { EligibleOffers } from '../types';

interface PlanBenefitsListProps {
  planType: PlanType;
  eligibleOffers?: EligibleOffers | null;
}

/** What the plan brings, as cards that move on by themselves. */
export function PlanBenefitsList(_: PlanBenefitsListProps) {
  return null;
}
