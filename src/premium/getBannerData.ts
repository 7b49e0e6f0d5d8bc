/*
 * Turns a subscription's status and end into what its banner shows: the mark, and whether an
 * extension is offered. The checks run from the cases that keep their status to the one that needs
 * the days counted, and their order matters.
 */
import { getDaysDifference } from '../ui/dates';
import { SUBSCRIPTION_EXPIRY_DIFF, SUBSCRIPTION_STATUS } from './constants';

const { REJECTED, UNDER_REVIEW, ACTIVE, EXPIRED, EXPIRING_SOON } = SUBSCRIPTION_STATUS;

interface Subscription {
  isRecurring?: boolean;
  subscriptionStatus?: `${SUBSCRIPTION_STATUS}` | '';
  /** Milliseconds since 1970. */
  expiryTime?: number;
  /**
   * If this one is ACTIVE, the current plan's end calls for no offer.
   */
  upcomingSubscription?: { subscriptionStatus?: string };
}

export interface BannerData {
  /** Offers to buy the plan for longer. */
  showExtendCta: boolean;
  statusConfig: `${SUBSCRIPTION_STATUS}` | '';
}

/** What a subscription's banner says. */
export function getBannerData({
  isRecurring,
  subscriptionStatus = '',
  expiryTime,
  upcomingSubscription,
}: Subscription): BannerData {
  const asItStands: BannerData = { showExtendCta: false, statusConfig: subscriptionStatus };
  const isSettled =
    subscriptionStatus === REJECTED ||
    subscriptionStatus === UNDER_REVIEW ||
    (subscriptionStatus === ACTIVE && isRecurring);
  // Without an end there is nothing to count, so even an EXPIRED plan gets no offer then.
  if (isSettled || !expiryTime) return asItStands;
  // Has to come before the days are counted: a plan that ended 30 days ago is also below the limit
  // of 7 and would be marked EXPIRING_SOON.
  if (subscriptionStatus === EXPIRED) return { ...asItStands, showExtendCta: true };

  const endsSoon = getDaysDifference(expiryTime) <= SUBSCRIPTION_EXPIRY_DIFF;
  return endsSoon && upcomingSubscription?.subscriptionStatus !== ACTIVE
    ? { showExtendCta: true, statusConfig: EXPIRING_SOON }
    : asItStands;
}
