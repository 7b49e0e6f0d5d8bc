/*
 * Tests when a payment counts as pending. `beginPurchase` notes the subscription as it was before,
 * `setMayBePaid` puts the payment in doubt, and `usePendingPayment` compares the record of now
 * with the noted one. The doubt ends with news in the record or after ten minutes, and it belongs
 * to one user.
 */
import { renderHook } from '@testing-library/react-native';
import { signIn } from '../../../simulator/host/signIn';
import { getUserId } from '../../app/user/identity';
import type { Purchase } from '../../checkout/gateways/Purchase';
import { notePremiumPayment } from '../../checkout/notePremiumPayment';
import { PaymentGatewayStatus } from '../../recharge/enums';
import type { SubscriptionData } from '../types';
import { beginPurchase, setMayBePaid, usePendingPayment } from './pendingPayment';

/**
 * Mounts the hook anew for each question, so the answer is that of the moment and needs no
 * rerender.
 */
const isPending = (record?: SubscriptionData) =>
  renderHook(() => usePendingPayment(record)).result.current;

const expired = { subscriptionId: 'old', subscriptionStatus: 'EXPIRED' } as const;
const failed = { subscriptionId: 'old', subscriptionStatus: 'PAYMENT_FAILED' } as const;
const active = { subscriptionId: 'old', subscriptionStatus: 'ACTIVE', expiryTime: 1 } as const;

beforeEach(() => signIn('asha'));

// News is what differs from the record before. The same failure under the id `old` says nothing
// about this payment, under `new` it ends the wait. A new id alone isn't enough: INITIATED leaves
// the payment pending.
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
  beginPurchase(before);
  // A purchase that has only begun holds nobody up; it takes the doubt set next.
  expect(isPending(after)).toBe(false);
  setMayBePaid(true);
  expect(isPending(after)).toBe(expected);
});

test('after ten minutes without a word the user may try again, and another user at once', () => {
  beginPurchase({});
  setMayBePaid(true);
  signIn('ravi');
  expect(isPending()).toBe(false);
  // The doubt about the first user's payment has outlasted the other's visit.
  signIn('asha');
  expect(isPending()).toBe(true);
  // The spy still passes on the real time while the argument is worked out, so the clock then
  // stands exactly ten minutes ahead.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
  expect(isPending()).toBe(false);
  jest.restoreAllMocks();
});

// Of these, only the states that begin with ACKNOWLEDGE leave a payment pending, even the one that
// tells of a failure.
test.each<[keyof typeof PaymentGatewayStatus, boolean]>([
  ['PROCESSING', false],
  ['ACKNOWLEDGE_PROCESSING', true],
  ['ACKNOWLEDGE_SUCCESS', true],
  ['ACKNOWLEDGE_FAILURE', true],
  ['PAYMENT_FAILURE', false],
])('a payment at the checkout that is in %s is pending: %s', (status, expected) => {
  // Holds just the user and the entity; the cast stands in for the other fields of a purchase.
  const payment = { userId: getUserId(), commonBodyData: { entity: 'ZUBI_PREMIUM' } } as Purchase;
  beginPurchase({});
  notePremiumPayment(payment, PaymentGatewayStatus[status]);
  expect(isPending()).toBe(expected);
});
