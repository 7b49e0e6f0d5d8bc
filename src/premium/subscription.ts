import { getDaysDifference } from '../ui/dates';
import {
  CURRENCY_CONVERSION_MULTIPLES,
  PlanType,
  SUBSCRIPTION_EXPIRY_DIFF,
  SUBSCRIPTION_STATUS,
} from './constants';
import { type BannerData, getBannerData } from './getBannerData';
import type { PremiumPlan, SubscriptionData } from './types';

const {
  ACTIVE,
  EXPIRED,
  EXPIRING_SOON,
  ID_VERIFICATION_PENDING,
  INITIATED,
  PAYMENT_FAILED,
  PAYMENT_IN_PROGRESS,
  REJECTED,
} = SUBSCRIPTION_STATUS;

/** What the user pays, in rupees. */
export const totalOf = (plan?: PremiumPlan) => plan?.priceBreakup?.TOTAL_PRICE?.value;

/** What it would cost without a discount, where there is one. */
export function listPriceOf(plan?: PremiumPlan): number | undefined {
  const price = plan?.priceBreakup?.SUBSCRIPTION_PRICE?.value;
  return price === totalOf(plan) ? undefined : price;
}

/** What the same plan costs in mints, as it is charged. */
export const mintsFor = (rupees: number) =>
  Math.floor(rupees * CURRENCY_CONVERSION_MULTIPLES.INR_TO_ZODA);

/** Whether the user's mints pay for a plan. */
export function coversPlan(mints: number, plan?: PremiumPlan): boolean {
  const total = totalOf(plan);
  return total !== undefined && mints >= total * CURRENCY_CONVERSION_MULTIPLES.INR_TO_ZODA;
}

/** The plans on sale, cheapest first: those of the type that the user has picked, or may buy. */
export function plansOnSale(record?: SubscriptionData | null, picked?: PlanType | null) {
  const type = picked ?? (record?.eligiblePlans?.BLUE ? PlanType.BLUE : PlanType.PLUS);
  const plans =
    (type === PlanType.BLUE ? record?.availablePlans : record?.availableZubiPlusPlans) ?? [];
  return [...plans].sort((one, other) => (totalOf(one) ?? 0) - (totalOf(other) ?? 0));
}

export interface SubscriptionView extends BannerData {
  /** Null until the user has begun to buy one. */
  subscriptionStatus: `${SUBSCRIPTION_STATUS}` | null;
  /** "" without one. */
  subscriptionId: string;
  /** There is a plan that the user may buy. */
  isEligible: boolean;
  isExpiringSoon: boolean;
  isExpired: boolean;
  /** Paid, and waits for its turn. Until then nobody is asked to pay for another. */
  hasNextPlan: boolean;
  /** The price and the buy button may stand below the page. */
  allowUserToMakePayment: boolean;
  showExtensionText: boolean;
  /** Paid, and the user's document is still to come. */
  showIdCollection: boolean;
  /** The newer page for who has a plan. */
  showNewVariantForBlue: boolean;
  /** Somebody still looks into a payment, so another must not begin. */
  isPaymentRunning: boolean;
}

/** What a subscription's record means for the screen, now. */
export function subscriptionView(
  record: SubscriptionData | null | undefined,
  isPageRevamped: boolean,
): SubscriptionView {
  const { subscription, upcomingSubscription, eligiblePlans } = record ?? {};
  const status = subscription?.subscriptionStatus;
  const { isRecurring = false, expiryTime } = subscription ?? {};

  const banner = getBannerData({ ...subscription, upcomingSubscription });
  const showNewVariantForBlue = isPageRevamped && subscription?.planType === PlanType.BLUE;
  const renewsItself = banner.statusConfig === ACTIVE && isRecurring;
  const mayBuy = !subscription || status === INITIATED || status === PAYMENT_FAILED;
  const hasNextPlan = upcomingSubscription?.subscriptionStatus === ACTIVE;
  const mayBuyAgain =
    !showNewVariantForBlue && !hasNextPlan && (status === EXPIRED || banner.showExtendCta);

  return {
    ...banner,
    subscriptionStatus: status ?? null,
    subscriptionId: subscription?.subscriptionId ?? '',
    isEligible: Boolean(eligiblePlans?.BLUE || eligiblePlans?.PLUS),
    isExpiringSoon: banner.statusConfig === EXPIRING_SOON,
    isExpired: status === EXPIRED,
    hasNextPlan,
    allowUserToMakePayment: !renewsItself && (mayBuy || mayBuyAgain),
    showExtensionText:
      status !== EXPIRED && getDaysDifference(expiryTime ?? 0) <= SUBSCRIPTION_EXPIRY_DIFF,
    showIdCollection: status === ID_VERIFICATION_PENDING,
    showNewVariantForBlue,
    isPaymentRunning: [status, upcomingSubscription?.subscriptionStatus].includes(
      PAYMENT_IN_PROGRESS,
    ),
  };
}

/** Nothing is sold to this user, or nothing more to say. */
export const hasOnlyBanner = (
  record: SubscriptionData,
  { subscriptionStatus, showNewVariantForBlue, isEligible }: SubscriptionView,
) =>
  !Object.keys(record).length ||
  !isEligible ||
  (subscriptionStatus === REJECTED && !showNewVariantForBlue);

/** The plans stand on the screen by themselves, and not below the plan that the user has. */
export const opensWithPlans = ({
  allowUserToMakePayment,
  showNewVariantForBlue,
  isExpiringSoon,
}: SubscriptionView) => allowUserToMakePayment && (showNewVariantForBlue || !isExpiringSoon);
