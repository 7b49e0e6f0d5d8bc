/*
 * Checks what is sent to the server, and what the buy button says, for the same sale. `sale`
 * builds the view from a subscription as the page does, so the rules for expiry are tested along
 * with the order.
 */
import { PlanType } from '../constants';
import { subscriptionView } from '../subscription';
import type { PremiumPlan, Subscription } from '../types';
import type { ExtendPlan } from '../usePremiumPage';
import { buyButtonText, subscriptionRequest } from './order';

const month: PremiumPlan = { planId: 30, planProductId: 'blue-30', isRecurring: true };
/**
 * A second short of full days: 3 gives 259,199,000 ms from now, and -3 a little more than three
 * days ago.
 */
const inDays = (days: number) => Date.now() + days * 86_400_000 - 1000;
const NEW: ExtendPlan = { extend: false, purchaseType: 'NEW' };

const sale = (subscription?: Subscription, extendPlan = NEW, planType = PlanType.BLUE) => ({
  view: subscriptionView({ subscription }, false),
  extendPlan,
  planType,
});

const expiring: Subscription = { subscriptionStatus: 'ACTIVE', expiryTime: inDays(3) };
const expired: Subscription = { subscriptionStatus: 'EXPIRED', expiryTime: inDays(-3) };

// Type and text don't always go together: an expired plan is sent as BUY_AGAIN, yet its button
// reads as for a first plan.
test.each<[string, ReturnType<typeof sale>, string, string]>([
  ['the first plan', sale(), 'NEW', 'GET ZUBI BLUE'],
  ['the first Plus plan', sale(undefined, NEW, PlanType.PLUS), 'NEW', 'GET ZUBI PLUS'],
  ['a plan that expires soon', sale(expiring), 'EXTEND', 'GET EXTENSION'],
  ['an expired plan', sale(expired), 'BUY_AGAIN', 'GET ZUBI BLUE'],
  [
    'more of a plan that runs on',
    sale({ subscriptionStatus: 'ACTIVE' }, { extend: true, purchaseType: 'EXTEND' }),
    'EXTEND',
    'GET EXTENSION',
  ],
])('%s is bought as %s', (_, offer, purchaseType, buttonText) => {
  // The plan's id is the number 30, but the request carries it as a string.
  expect(subscriptionRequest(offer, month, false)).toMatchObject({ purchaseType, planId: '30' });
  expect(buyButtonText(offer)).toBe(buttonText);
});

test('a plan paid in mints doesn’t renew itself', () => {
  expect(subscriptionRequest(sale(), month, false).isRecurring).toBe(true);
  expect(subscriptionRequest(sale(), month, true).isRecurring).toBe(false);
});
