/*
 * Checks from when and until when a payment keeps its buyer from another purchase. The table
 * compares the server's records from before and after, the next group moves the clock and changes
 * users, and the last one pays at a checkout sheet, by card and through the store. All of them
 * need beginPurchase before any news of the payment, since news counts only for the purchase that
 * began last.
 */
import { checkout } from '../../simulator/api/payments';
import { host } from '../../simulator/host/host';
import { later, openPayment, orderOnPage } from '../../simulator/host/openPayment';
import { signIn } from '../../simulator/host/signIn';
import { beginPurchase, isPaymentPending, setMayBePaid, setPaid } from './pendingPayment';
import type { SubscriptionData } from './types';

/**
 * An expired plan counts as no plan when records are compared. A failed or an active one is known
 * by its status, id and times, so a change in any of these is news.
 */
const expired = { subscriptionId: 'old', subscriptionStatus: 'EXPIRED' } as const;
const failed = { subscriptionId: 'old', subscriptionStatus: 'PAYMENT_FAILED' } as const;
const active = { subscriptionId: 'old', subscriptionStatus: 'ACTIVE', expiryTime: 1 } as const;

beforeEach(() => signIn('asha'));

// The two records are those from before the purchase and after it. With a longer plan expiryTime
// goes from 1 to 2, so the server tells of something new and the doubt ends; an earlier failure is
// the same in both, so it says nothing of this payment.
test.each<[string, boolean, SubscriptionData, SubscriptionData | undefined]>([
  ['no record', true, {}, undefined],
  ['the same record', true, { subscription: expired }, { subscription: expired }],
  ['an earlier failure', true, { subscription: failed }, { subscription: failed }],
  [
    'a purchase that has only begun',
    true,
    { subscription: failed },
    { subscription: { subscriptionId: 'new', subscriptionStatus: 'INITIATED' } },
  ],
  // Nobody has paid for that.
  [
    'a plan that has ended meanwhile',
    true,
    { subscription: active },
    { subscription: { ...active, subscriptionStatus: 'EXPIRED' } },
  ],
  [
    'its own failure',
    false,
    { subscription: failed },
    { subscription: { ...failed, subscriptionId: 'new' } },
  ],
  ['a new plan', false, {}, { subscription: active }],
  [
    'a longer plan',
    false,
    { subscription: active },
    { subscription: { ...active, expiryTime: 2 } },
  ],
  [
    'a plan that waits',
    false,
    { subscription: active },
    { subscription: active, upcomingSubscription: { subscriptionStatus: 'ACTIVE' } },
  ],
])('with %s a payment is pending: %s', (_, expected, before, after) => {
  beginPurchase('new', before);
  // To have begun isn't enough: until setMayBePaid is called no money can have moved, whatever the
  // record says.
  expect(isPaymentPending(after)).toBe(false);
  setMayBePaid('new', true);
  expect(isPaymentPending(after)).toBe(expected);
});

describe('a payment in doubt', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    beginPurchase('new', {});
    setMayBePaid('new', true);
  });
  afterEach(() => jest.useRealTimers());

  test('stands in the way for ten minutes, however often somebody asks in vain', () => {
    jest.advanceTimersByTime(9 * 60_000);
    // Keeps the time of the first call. If the doubt began anew here, it would last until minute
    // nineteen instead of ending with the tenth.
    setMayBePaid('new', true);
    expect(isPaymentPending()).toBe(true);
    jest.advanceTimersByTime(60_000);
    expect(isPaymentPending()).toBe(false);
  });

  test('is its buyer’s alone, and waits for them', () => {
    signIn('ravi');
    expect(isPaymentPending()).toBe(false);
    // Each user has a purchase of their own, so this one must not replace Asha's.
    beginPurchase('of ravi', {});
    signIn('asha');
    expect(isPaymentPending()).toBe(true);

    signIn('ravi');
    // News can come while somebody else is signed in. It finds the purchase by its subscriptionId,
    // so it ends Asha's doubt and not Ravi's.
    setMayBePaid('new', false);
    signIn('asha');
    expect(isPaymentPending()).toBe(false);
  });

  test('is none any more once it is paid, so another order that fails frees nothing', () => {
    setPaid('new');
    // Has no effect, because a paid purchase takes no more news of this kind. Otherwise the plan
    // could be sold a second time.
    setMayBePaid('new', false);
    expect(isPaymentPending()).toBe(true);
  });

  test('says nothing of the next purchase', () => {
    beginPurchase('newer', {});
    // Neither this yes nor the later no reaches the newer purchase, as its id is another.
    setMayBePaid('new', true);
    expect(isPaymentPending()).toBe(false);
    setMayBePaid('newer', true);
    setMayBePaid('new', false);
    expect(isPaymentPending()).toBe(true);
  });
});

describe('at the checkout', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  function openCheckout(numberOfPaymentOptions = 1) {
    const commonBodyData = { entity: 'ZUBI_PREMIUM', entityId: 'new' };
    const sheet = openPayment({
      numberOfPaymentOptions,
      paymentData: { commonBodyData },
    });
    beginPurchase('new', {});
    return sheet;
  }

  // No record is passed here, so a paid plan counts as pending too. Only the declined payment
  // frees its buyer; a confirmation that is still pending does not.
  test.each<[string, boolean, boolean, typeof checkout.confirmation]>([
    ['paid', true, true, 'true'],
    ['looked into', true, true, 'pending'],
    ['declined', false, false, 'true'],
  ])('a card payment that is %s is in doubt: %s', async (_, expected, isPaid, confirmation) => {
    const sheet = openCheckout();
    checkout.confirmation = confirmation;
    await orderOnPage(sheet, isPaid);
    // Until then the user has only looked at the page.
    expect(isPaymentPending()).toBe(false);
    await sheet.say('SUCCESS', { razorpay_payment_id: 'payment-1' });
    expect(isPaymentPending()).toBe(expected);
  });

  test.each(['is open', 'has closed'])(
    'a cancel in the store counts, also a late one when the sheet %s',
    async (sheetState) => {
      const sheet = openCheckout();
      // Replaced as soon as the store's purchase starts, so that the test decides when the store
      // answers.
      let cancel = (_: unknown) => {};
      host.modules.InAppBilling = {
        startPurchaseFlowV2: () =>
          new Promise((_, reject) => {
            cancel = reject;
          }),
      };
      await sheet.start('GPLAY');
      expect(isPaymentPending()).toBe(true);
      // The cancel comes half a minute late, in one case after the sheet has gone, and has to end
      // the doubt all the same.
      await later(30_000);
      if (sheetState === 'has closed') sheet.close();
      cancel({ code: 'user_cancelled', message: '' });
      await later();
      expect(isPaymentPending()).toBe(false);
    },
  );
});
