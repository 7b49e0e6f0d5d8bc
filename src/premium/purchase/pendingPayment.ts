import { onReturnToApp } from '../../app/host/onReturnToApp';
import { getUserId } from '../../app/user/identity';
import { createStore } from '../../ui/lists/createStore';
import { SUBSCRIPTION_STATUS } from '../constants';
import type { Subscription, SubscriptionData, UpcomingSubscription } from '../types';

interface Purchase {
  /** How the buyer's plans stood when it began. */
  before: PlanStates;
  /** Since when money has moved for it, or may have. */
  mayBePaidSince?: number;
}

/** Each user's last one. It outlives the screen, or who leaves and comes back could pay twice. */
const usePurchases = createStore<Record<string, Purchase | undefined>>()(() => ({}));

/** The user is asked to look again after so long. Whoever has heard nothing by then may try again. */
const PATIENCE = 10 * 60_000;

type PlanStates = readonly [current: string, upcoming: string];

/** What a payment changes. That one has begun says nothing of its end. */
const planStates = ({ subscription, upcomingSubscription }: SubscriptionData): PlanStates => [
  stateOf(subscription),
  stateOf(upcomingSubscription),
];

function stateOf(plan?: (Subscription & UpcomingSubscription) | null): string {
  if (!plan || plan.subscriptionStatus === SUBSCRIPTION_STATUS.INITIATED) return '';
  const { subscriptionStatus, subscriptionId, expiryTime, startTime } = plan;
  return JSON.stringify([subscriptionStatus, subscriptionId, expiryTime, startTime]);
}

const tellsMore = (record: SubscriptionData, before: PlanStates) =>
  planStates(record).some((state, index) => state && state !== before[index]);

export const beginPurchase = (record: SubscriptionData) =>
  usePurchases.setState({ [getUserId()]: { before: planStates(record) } });

/** True from the moment that the money may have moved until the payment has failed for certain. */
export const setMayBePaid = (mayBePaid: boolean, buyer = getUserId()) =>
  usePurchases.setState(({ [buyer]: purchase }) => ({
    [buyer]: purchase && { ...purchase, mayBePaidSince: mayBePaid ? Date.now() : undefined },
  }));

export const mayBePaid = () => Boolean(usePurchases.getState()[getUserId()]?.mayBePaidSince);

/** Hears when it is worth asking for the record again. */
export function onPaymentNews(listener: () => void): () => void {
  const stops = [usePurchases.subscribe(listener), onReturnToApp(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

/**
 * Whether the user has paid, or may have, and the record doesn't tell of it yet. Nothing is sold
 * meanwhile. Without a record the server hasn't been heard at all.
 */
export function usePendingPayment(record?: SubscriptionData | null): boolean {
  const purchase = usePurchases((purchases) => purchases[getUserId()]);
  if (!purchase?.mayBePaidSince) return false;
  const isOpen = Date.now() - purchase.mayBePaidSince < PATIENCE;
  return isOpen && !(record && tellsMore(record, purchase.before));
}
