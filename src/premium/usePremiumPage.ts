import { createContext, useContext } from 'react';
import type { PlanType } from './constants';
import type { SubscriptionView } from './subscription';
import type { PremiumPlan, PurchaseType, SubscriptionData } from './types';

/** Whether the user has asked for more of a plan, and as what the server books it. */
export interface ExtendPlan {
  extend: boolean;
  purchaseType: PurchaseType;
}

/** What the premium screen knows, for all that it shows. */
export interface PremiumPage {
  subscriptionData: SubscriptionData;
  view: SubscriptionView;
  /** On sale, cheapest first. The same list until there is another record or plan type. */
  plans: readonly PremiumPlan[];
  /** The user's balance. */
  mints: number;
  /** They pay for the cheapest plan. */
  showMintsCount: boolean;
  /** The one picked, or else the first that the user may buy. */
  planType: PlanType;
  handlePlanTypeSelection: (planType: PlanType) => void;
  extendPlan: ExtendPlan;
  setExtendPlan: (extendPlan: ExtendPlan) => void;
  onMenuClick: (menu: { show: boolean }) => void;
}

export const PremiumPageContext = createContext<PremiumPage | null>(null);

export function usePremiumPage(): PremiumPage {
  const page = useContext(PremiumPageContext);
  if (!page) throw new Error('This stands on the premium screen only');
  return page;
}
