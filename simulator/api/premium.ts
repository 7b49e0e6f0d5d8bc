/*
 * Plays the server behind the premium screen: it sells plans, takes payment by card or in mints,
 * takes documents and lists past payments. A purchase starts as begun. Money can move it through
 * being booked while the phone asks for its subscription, and mints pay it at once. Both ways end
 * in beginPlan, which writes a held plan to the shared record of what was bought, and
 * subscriptionOf reads it back. The desk decides how the steps turn out, and a change to the
 * opening state it describes discards what was bought.
 */
import type {
  IdDocument,
  MintPayment,
  PremiumPlan,
  Subscription,
  SubscriptionData,
  SubscriptionRequest,
  UpcomingSubscription,
} from '../../src/premium/types';
import type { TransactionRecord } from '../../src/wallet/types';
import type { UserName } from '../host/users';
import { bank } from './bank';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { purses } from './gifting';
import { picture } from './gifts';
import { book } from './ledger';
import { senderOf } from './sender';

const DAY = 86_400_000;
const PAGE = 10;

/** What the premium screen opens with, and how its desk answers. */
export const premiumDesk = serverState(() => ({
  /** '' for who has none yet. */
  status: '' as Subscription['subscriptionStatus'] | '',
  planType: 'BLUE' as 'BLUE' | 'PLUS',
  /** Negative once it has ended. */
  daysLeft: 30,
  isRecurring: false,
  upcoming: 'none' as 'none' | 'ACTIVE' | 'PAYMENT_IN_PROGRESS',
  eligible: 'BLUE' as 'both' | 'BLUE' | 'PLUS' | 'none',
  mintPayment: 'works' as 'works' | 'refused' | 'broken' | 'charged, then broken' | 'empty answer',
  /** Whether a photo passes the check. */
  document: 'passes' as 'passes' | 'fails',
  submission: 'works' as 'works' | 'refused',
}));

/**
 * Both fields may be missing: an empty object is a user without a plan. An upcoming subscription
 * can stand beside the running one, which is how an extension waits.
 */
interface Held {
  subscription?: Subscription;
  upcomingSubscription?: UpcomingSubscription;
}

/** What each user has bought. It counts until the screen is opened in another state. */
const bought = serverState<Partial<Record<UserName, Held & { since: string }>>>(() => ({}));

/**
 * Remembers what was chosen, because the payment later names just the subscription id.
 */
interface Purchase extends Pick<SubscriptionRequest, 'purchaseType' | 'planType'> {
  owner: UserName;
  plan: PremiumPlan;
  /** In money; the bank knows which of them are paid. */
  orders: string[];
  /**
   * Being booked means that one request has seen the bank's payment and the next one will book it.
   * Paid is final: beginPlan and planOrders.pay leave such a purchase alone.
   */
  state: 'begun' | 'being booked' | 'paid';
}

/** By subscription id. */
const purchases = serverState<Record<string, Purchase>>(() => ({}));

const payments = serverState<Record<UserName, TransactionRecord[]>>(() => {
  // Newest first, 30 days apart, which makes three pages: 10, 10 and 3. The remainders mix the
  // cases: month 0 is a Plus plan paid with 198 mints, month 1 a Blue one for ₹99 by card, and
  // month 2 a failed payment.
  const past = Array.from(
    { length: 23 },
    (_, month): TransactionRecord => ({
      icon: picture('crown'),
      title: month % 4 ? 'Zubi Blue' : 'Zubi Plus',
      subheading: month % 3 ? 'Paid by card' : 'Paid in mints',
      amount: month % 3 ? 99 : 198,
      currency: month % 3 ? 'INR' : 'ZODA',
      transactionType: 'DEBIT',
      status: month === 2 ? 'FAILED' : undefined,
      createdAt: Date.now() - (month + 1) * 30 * DAY,
      orderId: `premium-${month + 1}`,
    }),
  );
  return { asha: past, ravi: [] };
});

/**
 * Builds a plan with its price lines. The length in days doubles as the planId, and beginPlan
 * reads it back to work out the end. Fields in `more` come last and win, so the 365-day plan is
 * called "1 year" instead of "12 months".
 */
function plan(
  type: 'blue' | 'plus',
  days: number,
  price: number,
  fullPrice: number,
  more: Partial<PremiumPlan> = {},
): PremiumPlan {
  // 365 days round to 12 months, so ₹999 shows as ₹83/month. The discount line is negative and
  // appears just when the price is below the full one: 249 against 297 gives -48.
  const months = Math.round(days / 30);
  return {
    planId: days,
    planProductId: `${type}-${days}`,
    name: months === 1 ? '1 month' : `${months} months`,
    priceBreakup: {
      SUBSCRIPTION_PRICE: { title: 'Subscription price', value: fullPrice, order: 1 },
      ...(price < fullPrice && {
        OCCASIONAL_DISCOUNT: {
          title: 'New Year: more months for less',
          value: price - fullPrice,
          order: 2,
        },
      }),
      TOTAL_PRICE: { title: 'You pay', value: price, order: 3 },
      PRICE_PER_MONTH: { title: `₹${Math.round(price / months)}/month` },
    },
    ...more,
  };
}

const bluePlans = [
  plan('blue', 365, 999, 1188, {
    name: '1 year',
    tag: 'Best value',
    exclusiveFeatures: ['A golden frame for your profile', 'One spot for a video each month'],
  }),
  plan('blue', 30, 99, 99, {
    isRecurring: true,
    autoRenewText: 'Renews each month. Cancel whenever you like.',
  }),
  plan('blue', 90, 249, 297, { tag: 'Popular' }),
];
/**
 * A planId is unique within its own list, not across both: 30 is ₹99 in Blue and ₹49 here. Look a
 * plan up by its type first.
 */
const plusPlans = [
  plan('plus', 30, 49, 49, { isRecurring: true, autoRenewText: 'Renews each month' }),
  plan('plus', 180, 249, 294),
];

const PLAN_NAMES = { BLUE: 'Zubi Blue', PLUS: 'Zubi Plus' };

/** The state that the screen was opened in. */
const opening = () => {
  // The three fields left out decide how later steps answer. They can be switched in the middle of
  // a purchase without losing what was bought, while a change to one of the others, such as
  // daysLeft, starts afresh.
  const { mintPayment, document, submission, ...state } = premiumDesk;
  return JSON.stringify(state);
};

function atOpening(): Held {
  const { status, planType, daysLeft, isRecurring, upcoming } = premiumDesk;
  if (!status) return {};
  // One second short of full days: with daysLeft 30 slightly less than 30 days remain, and with 0
  // the plan has already ended. Statuses without a running period get an expiryTime of 0 below.
  const expiryTime = Date.now() + daysLeft * DAY - 1000;
  return {
    subscription: {
      subscriptionId: 'subscription-0',
      subscriptionStatus: status,
      planType,
      planInfo: { name: PLAN_NAMES[planType] },
      expiryTime: ['ACTIVE', 'EXPIRING_SOON', 'EXPIRED'].includes(status) ? expiryTime : 0,
      isRecurring,
    },
    upcomingSubscription:
      upcoming === 'none'
        ? undefined
        : {
            subscriptionStatus: upcoming,
            planInfo: { name: PLAN_NAMES[planType] },
            startTime: expiryTime,
          },
  };
}

function heldBy(user: UserName): Held {
  const own = bought[user];
  // A record made under another opening state no longer counts and is replaced on this read.
  if (own?.since === opening()) return own;
  // The desk is set up for the user of the phone's first day. A plan's end doesn't move by itself.
  return keep(user, user === 'asha' ? atOpening() : {});
}

function keep(user: UserName, held: Held): Held {
  // Stamps the record with the present opening state, without which heldBy would throw it away at
  // the next read. The whole record is replaced, so callers spread the old one to keep its other
  // half.
  bought[user] = { ...held, since: opening() };
  return held;
}

/** The plan is paid: it begins, waits for its turn, or for the user's document. */
function beginPlan(id: string) {
  const purchase = purchases[id];
  // An unknown id or a second call ends here, so a plan can't begin twice.
  if (!purchase || purchase.state === 'paid') return;
  purchase.state = 'paid';
  const { owner, plan, planType, purchaseType } = purchase;
  const held = heldBy(owner);
  const planInfo = { name: PLAN_NAMES[planType] };
  // No subscription counts as an end at 0, which lies in the past. An extension then begins at
  // once, like a new plan.
  const end = held.subscription?.expiryTime ?? 0;
  if (purchaseType === 'EXTEND' && end > Date.now()) {
    const upcomingSubscription = {
      subscriptionStatus: 'ACTIVE',
      planInfo,
      startTime: end,
    } as const;
    // The running plan stays untouched, and the new one is set to start at the moment it ends.
    keep(owner, { ...held, upcomingSubscription });
    return;
  }
  const needsDocument = planType === 'BLUE' && purchaseType === 'NEW';
  // Replaces the running plan and drops an upcoming one. The end is counted from now: planId 90
  // gives 90 days.
  keep(owner, {
    subscription: {
      subscriptionId: id,
      subscriptionStatus: needsDocument ? 'ID_VERIFICATION_PENDING' : 'ACTIVE',
      planType,
      planInfo,
      expiryTime: Date.now() + Number(plan.planId) * DAY,
      isRecurring: plan.isRecurring,
    },
  });
}

/** Our server has heard of an order for a plan, and then that it is paid. */
export const planOrders = {
  // An order for an unknown subscription is ignored. One purchase may collect several orders, and
  // one paid order is enough.
  open: (subscriptionId: string, order: string) => purchases[subscriptionId]?.orders.push(order),
  pay(subscriptionId: string) {
    const purchase = purchases[subscriptionId];
    // record doesn't look at the state itself, so this check keeps a repeated call from listing
    // the payment twice. It must come before beginPlan, which sets the state to paid.
    if (!purchase || purchase.state === 'paid') return;
    record(purchase, 'INR');
    beginPlan(subscriptionId);
  },
};

/** The bank tells our server by itself, which needs a moment to book what it hears. */
function hearFromBank(user: UserName) {
  for (const [id, purchase] of Object.entries(purchases)) {
    const isPaid = purchase.orders.some((order) => bank.paid.includes(order));
    if (purchase.owner !== user || !isPaid) continue;
    // The order of these two lines matters. A begun purchase is moved to being booked now and paid
    // on the next request; the other way round, both steps would happen in one go and the phone
    // would never see the payment in progress.
    if (purchase.state === 'being booked') planOrders.pay(id);
    if (purchase.state === 'begun') purchase.state = 'being booked';
  }
}

function record({ owner, plan, planType }: Purchase, currency: 'INR' | 'ZODA', amount?: number) {
  const price = plan.priceBreakup?.TOTAL_PRICE?.value ?? 0;
  // Goes to the front, as the list runs from newest to oldest. The length is read before the entry
  // is added, so after 23 payments the new one becomes premium-24. Without an amount, the plan's
  // total price is taken.
  payments[owner].unshift({
    icon: picture('crown'),
    title: PLAN_NAMES[planType],
    subheading: currency === 'INR' ? 'Paid by card' : 'Paid in mints',
    amount: amount ?? price,
    currency,
    transactionType: 'DEBIT',
    createdAt: Date.now(),
    orderId: `premium-${payments[owner].length + 1}`,
  });
}

const menu: SubscriptionData['zubiBlueHub'] = {
  header: 'Zubi Premium',
  itemList: [
    {
      key: 'SUBSCRIPTION',
      text: 'Manage subscription',
      description: 'Cards and renewals',
      icon: picture('credit-card'),
    },
    { key: 'HISTORY', text: 'Payments', icon: picture('receipt') },
    { key: 'BENEFITS', text: 'Benefits', description: 'All that is yours', icon: picture('gift') },
    { key: 'FAQ', text: 'Questions', icon: picture('faq') },
  ],
};

function subscriptionOf(request: EndpointRequest): SubscriptionData {
  const { handle } = senderOf(request);
  const { eligible } = premiumDesk;
  // Must run before the plan is read, or a payment booked by this request would be missing from
  // its answer.
  hearFromBank(handle);
  const held = heldBy(handle);
  const running = Object.values(purchases).find(
    ({ owner, state }) => owner === handle && state === 'being booked',
  );
  const paying = { subscriptionStatus: 'PAYMENT_IN_PROGRESS' } as const;
  const isExtension = running?.purchaseType === 'EXTEND';
  // Later spreads win. While a payment is being booked, its status covers the upcoming plan for an
  // extension and the current one otherwise. That is laid over the answer alone and isn't stored.
  return {
    ...(held.subscription && { subscription: held.subscription }),
    ...(held.upcomingSubscription && { upcomingSubscription: held.upcomingSubscription }),
    ...(running && isExtension && { upcomingSubscription: paying }),
    ...(running && !isExtension && { subscription: { ...held.subscription, ...paying } }),
    zubiBlueHub: menu,
    eligiblePlans: {
      BLUE: eligible === 'both' || eligible === 'BLUE',
      PLUS: eligible === 'both' || eligible === 'PLUS',
    },
    eligibleOffers: { spotDiscount: true, goldenHour: false },
    availablePlans: bluePlans,
    availableZubiPlusPlans: plusPlans,
    privacyPolicy: 'https://zubi.example/terms',
  };
}

function beginPurchase(request: EndpointRequest<{ message: SubscriptionRequest }>) {
  const { handle: owner } = senderOf(request);
  const { planId, planType, purchaseType } = request.body.message;
  const plans = planType === 'BLUE' ? bluePlans : plusPlans;
  // The phone sends the id as text, while plans hold it as a number.
  const plan = plans.find((one) => String(one.planId) === planId);
  if (!plan) refuse(404, { error: { message: 'There is no such plan' } });
  // Counts from 1, since subscription-0 belongs to the plan that the desk sets up.
  const id = `subscription-${Object.keys(purchases).length + 1}`;
  purchases[id] = { owner, plan, planType, purchaseType, orders: [], state: 'begun' };
  return { subscription_id: id };
}

/** Takes the mints each time that it is asked. Only the phone keeps a user from paying twice. */
function payInMints(request: EndpointRequest<MintPayment>) {
  const { handle } = senderOf(request);
  const { amount, subscriptionId } = request.body;
  const purchase = purchases[subscriptionId];
  const purse = purses[handle];
  if (purchase?.owner !== handle) refuse(404, { error: { message: 'There is no such purchase' } });
  // Refused payments and too small a purse give an ordinary answer that says FAILED, not an error.
  // Like the broken case below, this happens before any mints are taken.
  if (premiumDesk.mintPayment === 'refused' || purse.ZODA < amount) return 'FAILED';
  if (premiumDesk.mintPayment === 'broken') refuse(500, { message: 'Internal server error' });
  purse.ZODA -= amount;
  book(handle, {
    orderId: subscriptionId,
    category: 'GIFTS',
    icon: picture('crown'),
    title: PLAN_NAMES[purchase.planType],
    amount,
    transactionType: 'DEBIT',
    currency: 'ZODA',
  });
  // Lists the mints that were taken instead of the plan's price in rupees.
  record(purchase, 'ZODA', amount);
  beginPlan(subscriptionId);
  // By now the mints are gone and the plan has begun, so the phone gets an error for a payment
  // that worked. The next look at the subscription shows the truth.
  if (premiumDesk.mintPayment === 'charged, then broken') {
    refuse(500, { message: 'Internal server error' });
  }
  return premiumDesk.mintPayment === 'empty answer' ? '' : 'SUCCESS';
}

function takeDocument(request: EndpointRequest<IdDocument>) {
  const { handle } = senderOf(request);
  const { action, idUrl } = request.body;
  // An upload reports the name that was read, or an error, and changes nothing. Any other action
  // counts as handing the document in.
  if (action === 'upload') {
    return premiumDesk.document === 'passes'
      ? { message: 'success', adminName: handle === 'asha' ? 'Asha Rao' : 'Ravi Menon' }
      : { error: 'The name on this document can’t be read. Take the photo in better light.' };
  }
  if (!idUrl || premiumDesk.submission === 'refused') {
    return { error: 'This document has been used for another account' };
  }
  const held = heldBy(handle);
  // Keeps the plan's other fields and an upcoming plan, and changes the status alone.
  const subscription = { ...held.subscription, subscriptionStatus: 'UNDER_REVIEW' } as const;
  keep(handle, { ...held, subscription });
  return { message: 'submitted' };
}

function pastPayments(request: EndpointRequest) {
  const start = Number(request.headers.offset ?? 0);
  const all = payments[senderOf(request).handle];
  const end = start + PAGE;
  const transactions = all.slice(start, end);
  // The offset is where the next page starts, or -1 after the last. With 23 payments the answers
  // are 10, 20 and -1; a list that ends exactly on a page gives -1 at once.
  return { data: { transactions, offset: end < all.length ? end : -1 } };
}

const PREMIUM = '/zubi-premium-service/v1';

export const premium: Endpoint[] = [
  ['GET', `${PREMIUM}/subscription`, subscriptionOf],
  ['POST', `${PREMIUM}/subscription`, beginPurchase],
  ['POST', `${PREMIUM}/subscription/payment`, payInMints],
  ['GET', `${PREMIUM}/subscription-transaction`, pastPayments],
  ['POST', `${PREMIUM}/document/submit`, takeDocument],
];
