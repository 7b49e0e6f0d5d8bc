/*
 * Checks the pure functions that turn a subscription record into what may be sold and shown. Small
 * builders make plans and records, and the view helper runs a record through subscriptionView,
 * whose result then feeds hasOnlyBanner and opensWithPlans. End times are counted from the real
 * clock, so no timers are faked.
 */
import { PlanType } from './constants';
import {
  coversPlan,
  hasOnlyBanner,
  opensWithPlans,
  plansOnSale,
  subscriptionView,
} from './subscription';
import type { PremiumPlan, Subscription, SubscriptionData } from './types';

const plan = (planProductId: string, value?: number): PremiumPlan => ({
  planId: planProductId,
  planProductId,
  priceBreakup: value === undefined ? {} : { TOTAL_PRICE: { value } },
});

/**
 * A second short of whole days, so the remaining time stays within the same day while the test
 * runs: 3 gives 2 days, 23:59:59.
 */
const inDays = (days: number) => Date.now() + days * 86_400_000 - 1000;
const ACTIVE = { subscriptionStatus: 'ACTIVE', planType: 'BLUE' } as const;
/**
 * The user may buy BLUE unless "more" says otherwise, since it is spread last and wins over the
 * fields before it.
 */
const view = (subscription?: Subscription, isRevamped = false, more?: SubscriptionData) =>
  subscriptionView({ eligiblePlans: { BLUE: true }, subscription, ...more }, isRevamped);

test('plans stand cheapest first, and the record stays as it came', () => {
  const availablePlans = [
    plan('year', 499),
    plan('month', 99),
    plan('trial', 99),
    plan('half', 199),
  ];
  const record = { availablePlans, availableZubiPlusPlans: [plan('plus', 49)] };
  const names = (picked?: PlanType, eligiblePlans = { BLUE: true }) =>
    plansOnSale({ ...record, eligiblePlans }, picked).map(({ planProductId }) => planProductId);
  // Month and trial both cost 99, so the stable sort leaves them in the order in which they came.
  expect(names()).toEqual(['month', 'trial', 'half', 'year']);
  expect(names(PlanType.PLUS)).toEqual(['plus']);
  // With no type picked and BLUE not eligible, the choice falls to the PLUS list.
  expect(names(undefined, { BLUE: false })).toEqual(['plus']);
  // Sorting happens on a copy; an in-place sort would have put month first here.
  expect(availablePlans[0]?.planProductId).toBe('year');
});

// The rows fit two mints to a rupee: 99 needs 198. For 49.75 the bound is 99.5, compared without
// rounding, so 99 mints fall short and 100 are enough. A plan without a price is never covered.
test.each([
  [198, 99, true],
  [197, 99, false],
  [99, 49.75, false],
  [100, 49.75, true],
  [5000, undefined, false],
])('%d mints pay a plan of ₹%s: %s', (mints, price, covers) => {
  expect(coversPlan(mints, plan('month', price))).toBe(covers);
});

// Whether a buy button may stand there, outside and inside the newer look.
test.each<[string, Subscription | undefined, boolean, boolean]>([
  ['none yet', undefined, true, true],
  ['begun', { subscriptionStatus: 'INITIATED', planType: 'BLUE' }, true, true],
  ['failed', { subscriptionStatus: 'PAYMENT_FAILED', planType: 'BLUE' }, true, true],
  ['running out', { ...ACTIVE, expiryTime: inDays(3) }, true, false],
  [
    'running out, renews itself',
    { ...ACTIVE, expiryTime: inDays(3), isRecurring: true },
    false,
    false,
  ],
  ['running on', { ...ACTIVE, expiryTime: inDays(30) }, false, false],
  ['expired', { subscriptionStatus: 'EXPIRED', planType: 'BLUE' }, true, false],
  ['expired, another plan', { subscriptionStatus: 'EXPIRED', planType: 'PLUS' }, true, true],
  ['under review', { subscriptionStatus: 'UNDER_REVIEW', expiryTime: inDays(3) }, false, false],
  ['being paid', { subscriptionStatus: 'PAYMENT_IN_PROGRESS' }, false, false],
])(
  'a subscription that is %s can be bought: %s, with the newer page: %s',
  (_, held, older, newer) => {
    // The newer look applies to BLUE plans alone. That is why the expired BLUE row turns false
    // there, while the expired PLUS row stays true.
    expect(view(held).allowUserToMakePayment).toBe(older);
    expect(view(held, true).allowUserToMakePayment).toBe(newer);
  },
);

test('a plan that waits already isn’t offered again', () => {
  const upcomingSubscription = { subscriptionStatus: 'ACTIVE' } as const;
  const held = { ...ACTIVE, expiryTime: inDays(3) };
  // Three days from its end this plan would otherwise be extendable, as the "running out" row
  // above shows. The paid plan behind it takes that away.
  expect(view(held, false, { upcomingSubscription })).toMatchObject({
    statusConfig: 'ACTIVE',
    showExtendCta: false,
    allowUserToMakePayment: false,
  });
});

test('a payment runs as long as the server says so of either plan', () => {
  const paying = { subscriptionStatus: 'PAYMENT_IN_PROGRESS' } as const;
  expect(view(paying).isPaymentRunning).toBe(true);
  expect(view(ACTIVE, false, { upcomingSubscription: paying }).isPaymentRunning).toBe(true);
  expect(view(ACTIVE).isPaymentRunning).toBe(false);
});

test('who has nothing to buy, or was rejected, sees a banner only', () => {
  const rejected = { subscription: { subscriptionStatus: 'REJECTED', planType: 'BLUE' } } as const;
  const onlyBanner = (record: SubscriptionData, isRevamped = false) =>
    hasOnlyBanner(record, subscriptionView(record, isRevamped));
  // An empty record and one without eligible plans both end at the banner, whatever the
  // subscription's status is.
  expect(onlyBanner({})).toBe(true);
  expect(onlyBanner({ subscription: ACTIVE })).toBe(true);
  expect(onlyBanner({ eligiblePlans: { PLUS: true }, subscription: ACTIVE })).toBe(false);
  expect(onlyBanner({ eligiblePlans: { BLUE: true }, ...rejected })).toBe(true);
  // The newer BLUE page has its own place for a rejected plan, so the rejection no longer reduces
  // the screen to a banner.
  expect(onlyBanner({ eligiblePlans: { BLUE: true }, ...rejected }, true)).toBe(false);
});

test('a plan that runs out is shown before its extensions', () => {
  const held = { ...ACTIVE, expiryTime: inDays(3) };
  // Buying is allowed in both cases; what differs is that the first plan is expiring soon and
  // isn't on the newer page.
  expect(opensWithPlans(view(held))).toBe(false);
  expect(opensWithPlans(view())).toBe(true);
});
