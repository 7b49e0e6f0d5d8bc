import type { ComponentData } from '../../app/componentData';
import { EXTENSION_CTA, PlanType, PURCHASE_TYPE } from '../constants';
import { EVENTS_NAME } from '../events';
import { totalOf } from '../subscription';
import type { PremiumPlan, PurchaseType, SubscriptionRequest } from '../types';
import type { PremiumPage } from '../usePremiumPage';

/** What of the page decides how a plan is bought. */
export type Sale = Pick<PremiumPage, 'view' | 'planType' | 'extendPlan'>;

function purchaseTypeOf({ view, extendPlan }: Sale): PurchaseType {
  if (extendPlan.extend) return extendPlan.purchaseType;
  if (view.isExpired) return PURCHASE_TYPE.RENEW;
  return view.showExtendCta ? PURCHASE_TYPE.EXTEND : PURCHASE_TYPE.NEW;
}

export const subscriptionRequest = (
  sale: Sale,
  plan: PremiumPlan,
  isPaidInMints: boolean,
): SubscriptionRequest => ({
  planId: String(plan.planId),
  purchaseType: purchaseTypeOf(sale),
  currentSubscriptionId: sale.view.subscriptionId,
  // Nobody can take mints by themselves each month.
  isRecurring: !isPaidInMints && Boolean(plan.isRecurring),
  planType: sale.planType,
});

export function buyButtonText({ view, extendPlan, planType }: Sale): string {
  if (view.showExtensionText || extendPlan.extend) return EXTENSION_CTA.GET_EXTENSION;
  return planType === PlanType.BLUE ? EXTENSION_CTA.GET_ZUBI_BLUE : EXTENSION_CTA.GET_ZUBI_PLUS;
}

/** By which the payments server, and an order in doubt, know the plan. */
export const orderData = (subscriptionId: string) => ({
  entity: 'ZUBI_PREMIUM',
  entityId: subscriptionId,
});

/** What the payment screen is to sell. It reads that where it finds the host's wishes, too. */
export function paymentRecord(subscriptionId: string, plan: PremiumPlan): ComponentData {
  const { planProductId, isRecurring } = plan;
  const amount = totalOf(plan) ?? 0;
  return {
    current_screen: EVENTS_NAME.REFERRER,
    referer: EVENTS_NAME.REFERRER,
    shouldRemoveExtraTapableArea: false,
    paymentData: {
      commonBodyData: orderData(subscriptionId),
      rechargeOption: {
        amount,
        virtualAmount: 0,
        optionId: planProductId,
        razorPayProductId: planProductId,
        razorPayCstmProductId: planProductId,
        googlePlayProductId: planProductId,
      },
      redirectionMetaData: '',
      requiredAmount: amount,
      initialStep: 'AmountPayment',
      isSubscription: Boolean(isRecurring),
    },
  };
}
