import { getDaysDifference } from '../../ui/dates';
import { PlanType, PURCHASE_TYPE, SUBSCRIPTION_STATUS } from '../constants';
import type { SubscriptionView } from '../subscription';
import type { PurchaseType, Subscription, SubscriptionData } from '../types';
import { BANNER_DESC, CARD_CONFIG, CARD_CONFIG_V2, type CardKey, type Chip, dayOf } from './cards';

const { ACTIVE, EXPIRED, EXPIRING_SOON, UNDER_REVIEW } = SUBSCRIPTION_STATUS;

const isPast = ({ expiryTime }: Subscription) => Boolean(expiryTime && expiryTime < Date.now());

/** What is marked on the plan; nothing where only the server knows what its status means. */
function cardOf(plan: Subscription, status: SubscriptionView['statusConfig']): CardKey | undefined {
  // The server may notice later than the phone that a plan has ended. While it still tries to renew the
  // plan, the user is told that instead.
  const runsOn = status === ACTIVE || status === EXPIRING_SOON;
  if (runsOn && !plan.isRecurring && isPast(plan)) return EXPIRED;
  return status in CARD_CONFIG ? (status as CardKey) : undefined;
}

export interface StatusCard {
  chip?: Chip;
  /** "" for a plan that renews itself, or has no end yet. */
  validUntil: string;
  notice?: string;
}

/** What the older page says of a plan. */
export function statusCard(
  record: SubscriptionData,
  { statusConfig }: SubscriptionView,
): StatusCard {
  const plan = record.subscription ?? {};
  const key = cardOf(plan, statusConfig);
  const chip = key && CARD_CONFIG[key];
  if (key === ACTIVE && plan.isRecurring) {
    const notice =
      plan.planType === PlanType.BLUE
        ? BANNER_DESC.BLUE_RECURRING_SUBSCRIPTION_TEXT
        : BANNER_DESC.PLUS_RECURRING_SUBSCRIPTION_TEXT;
    return { chip, validUntil: '', notice };
  }
  const notice = key === UNDER_REVIEW ? BANNER_DESC.REVIEW_TEXT : undefined;
  return { chip, validUntil: dayOf(plan.expiryTime), notice };
}

export interface PlanInfo {
  chip?: Chip;
  sentence: string;
  /** Leads to the plans on sale, as the offer does. */
  link?: string;
  /** Stays in sight at the foot of the page. */
  offer?: { text: string; button: string };
  /** What the server takes a purchase from here for. */
  purchaseType: PurchaseType;
}

/** What the newer page says of a plan. */
export function planInfo(
  record: SubscriptionData,
  { statusConfig, hasNextPlan }: SubscriptionView,
): PlanInfo {
  const plan = record.subscription ?? {};
  const purchaseType = statusConfig === EXPIRED ? PURCHASE_TYPE.RENEW : PURCHASE_TYPE.EXTEND;
  const key = cardOf(plan, statusConfig);
  if (!key) return { sentence: '', purchaseType };

  const { isRecurring } = plan;
  const card = CARD_CONFIG_V2[key];
  const mayBuy = !hasNextPlan && !(key === ACTIVE && isRecurring);
  const isEnding = key === EXPIRED || key === EXPIRING_SOON;
  return {
    chip: card,
    sentence: card.desc({ date: dayOf(plan.expiryTime), isRecurring, hasNextPlan }),
    link: mayBuy ? card.subText : undefined,
    offer: mayBuy && isEnding ? { text: urge(plan), button: BUTTONS[key] } : undefined,
    purchaseType,
  };
}

const BUTTONS = { EXPIRED: 'GET ZUBI BLUE AGAIN', EXPIRING_SOON: 'GET ZUBI BLUE EXTENSION NOW' };

function urge(plan: Subscription) {
  if (!plan.expiryTime || isPast(plan)) return 'Don’t miss out on these benefits';
  const days = getDaysDifference(plan.expiryTime);
  return `Your plan is expiring in ${days} ${days > 1 ? 'days' : 'day'}`;
}
