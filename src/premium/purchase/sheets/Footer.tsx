import type { PlanType } from '../../constants';
import type { PremiumPlan } from '../../types';

interface FooterProps {
  plan?: PremiumPlan;
  planType: PlanType;
  buttonText: string;
  /** The list of what the price is made up of is open. */
  showPriceBreakup: boolean;
  togglePriceBreakup: () => void;
  onBuy: () => void;
}

/** The price of the selected plan, and the button that buys it. */
export function Footer(_: FooterProps) {
  return null;
}
