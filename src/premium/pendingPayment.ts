import { doubtAbout, useDoubtStore } from '../app/doubts';
import { onReturnToApp } from '../app/host/onReturnToApp';
import { SUBSCRIPTION_STATUS } from './constants';
import type { Subscription, SubscriptionData, UpcomingSubscription } from './types';

// Nobody pays twice: from the moment that money may have moved for a plan, nothing else is sold to its
// buyer until the payment has failed for certain, the server's record tells of it, or time has passed.

interface Purchase {
  subscriptionId: string;
  /** How the buyer's plans stood when it began. */
  before: PlanStates;
  /** Until there is one, nothing has been paid. */
  since?: number;
  /** Then only the server's record is late. */
  isPaid?: boolean;
}

/** Each user's last one. */
const lastPurchase = doubtAbout<Purchase>('plan');

export const beginPurchase = (subscriptionId: string, record: SubscriptionData) =>
  lastPurchase.write({ subscriptionId, before: planStates(record) });

/**
 * Whoever takes the money tells it here. News of earlier purchases change nothing any more, nor do those
 * of other orders for a plan that is paid.
 */
export const setMayBePaid = (subscriptionId: unknown, mayBePaid: boolean, since = Date.now()) =>
  lastPurchase.change((purchase) =>
    purchase.subscriptionId === subscriptionId && !purchase.isPaid
      ? // A doubt doesn't begin anew each time that somebody asks in vain.
        { ...purchase, since: mayBePaid ? (purchase.since ?? since) : undefined }
      : purchase,
  );

export const setPaid = (subscriptionId: unknown) =>
  lastPurchase.change((purchase) =>
    purchase.subscriptionId === subscriptionId
      ? { ...purchase, since: Date.now(), isPaid: true }
      : purchase,
  );

/** Without a record the server hasn't been heard at all. */
export function isPaymentPending(record?: SubscriptionData | null): boolean {
  const purchase = lastPurchase.read();
  if (!purchase?.since) return false;
  return !record || !tellsMore(record, purchase.before);
}

export const usePendingPayment = (record?: SubscriptionData | null) =>
  useDoubtStore(() => isPaymentPending(record));

/** Hears when it is worth asking for the record again. */
export function onPaymentNews(listener: () => void): () => void {
  let known = lastPurchase.read();
  const stopWatching = useDoubtStore.subscribe(() => {
    if (lastPurchase.read() === known) return;
    known = lastPurchase.read();
    listener();
  });
  const stops = [stopWatching, onReturnToApp(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

type PlanStates = readonly [current: string, upcoming: string];

const planStates = ({ subscription, upcomingSubscription }: SubscriptionData): PlanStates => [
  stateOf(subscription),
  stateOf(upcomingSubscription),
];

const { INITIATED, EXPIRING_SOON, EXPIRED } = SUBSCRIPTION_STATUS;

/** What a plan comes to without a payment. */
const UNPAID: (string | undefined)[] = [INITIATED, EXPIRING_SOON, EXPIRED];

function stateOf(plan?: Subscription & UpcomingSubscription): string {
  if (!plan || UNPAID.includes(plan.subscriptionStatus)) return '';
  const { subscriptionStatus, subscriptionId, expiryTime, startTime } = plan;
  return JSON.stringify([subscriptionStatus, subscriptionId, expiryTime, startTime]);
}

const tellsMore = (record: SubscriptionData, before: PlanStates) =>
  planStates(record).some((state, index) => state && state !== before[index]);
