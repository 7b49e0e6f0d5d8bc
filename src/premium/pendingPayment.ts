import { onReturnToApp } from '../app/host/onReturnToApp';
import { getUserId } from '../app/user/identity';
import { createStore } from '../ui/lists/createStore';
import { SUBSCRIPTION_STATUS } from './constants';
import type { Subscription, SubscriptionData, UpcomingSubscription } from './types';

// Nobody pays twice: from the moment that money may have moved for a plan, nothing else is sold to its
// buyer until the payment has failed for certain, the server's record tells of it, or time has passed.

interface Purchase {
  subscriptionId: string;
  buyer: string;
  /** How the buyer's plans stood when it began. */
  before: PlanStates;
  /** Since when the money may have moved. */
  since?: number;
}

/** The last one of each user. They outlive the screen: who pays may leave, and come back midway. */
const usePurchases = createStore<Purchase[]>()(() => []);

/** The user is asked to look again after so long. Whoever has heard nothing by then may try again. */
const PATIENCE = 10 * 60_000;

export const beginPurchase = (subscriptionId: string, record: SubscriptionData) =>
  usePurchases.setState(
    (purchases) => [
      ...purchases.filter(({ buyer }) => buyer !== getUserId()),
      { subscriptionId, buyer: getUserId(), before: planStates(record) },
    ],
    true,
  );

/** Whoever takes the money tells it here. News of earlier purchases change nothing any more. */
export const setMayBePaid = (subscriptionId: unknown, mayBePaid: boolean) =>
  usePurchases.setState(
    (purchases) =>
      purchases.map((purchase) =>
        purchase.subscriptionId === subscriptionId
          ? // A doubt doesn't begin anew each time that somebody asks in vain.
            { ...purchase, since: mayBePaid ? (purchase.since ?? Date.now()) : undefined }
          : purchase,
      ),
    true,
  );

/** Without a record the server hasn't been heard at all. */
export function isPaymentPending(record?: SubscriptionData | null): boolean {
  const purchase = usePurchases.getState().find(({ buyer }) => buyer === getUserId());
  if (!purchase?.since || Date.now() - purchase.since >= PATIENCE) return false;
  return !record || !tellsMore(record, purchase.before);
}

export const usePendingPayment = (record?: SubscriptionData | null) =>
  usePurchases(() => isPaymentPending(record));

/** Hears when it is worth asking for the record again. */
export function onPaymentNews(listener: () => void): () => void {
  const stops = [usePurchases.subscribe(listener), onReturnToApp(listener)];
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

function stateOf(plan?: (Subscription & UpcomingSubscription) | null): string {
  if (!plan || UNPAID.includes(plan.subscriptionStatus)) return '';
  const { subscriptionStatus, subscriptionId, expiryTime, startTime } = plan;
  return JSON.stringify([subscriptionStatus, subscriptionId, expiryTime, startTime]);
}

const tellsMore = (record: SubscriptionData, before: PlanStates) =>
  planStates(record).some((state, index) => state && state !== before[index]);
