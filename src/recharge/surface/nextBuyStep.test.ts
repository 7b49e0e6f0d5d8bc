/*
 * Checks which step a press on Buy leads to, one row for each case. The rows change a base attempt
 * that would end in a payment, so whatever else comes out is due to the change. Several rows meet
 * two conditions at once and so fix which of them is answered first.
 */
import type { RechargeList } from '../types';
import { type BuyAttempt, type BuyStep, nextBuyStep } from './nextBuyStep';

const pack = { optionId: 'p1', virtualAmount: 100, amount: 99 };
const list: RechargeList = { products: [], availablePaymentOptions: [], isGIAPEnabled: false };

const attempt: BuyAttempt = { isLoggedIn: true, list, pack, asksForNumber: true };

const unverified = { ...pack, isUserMobileVerifiedReqd: true };
const locked = { ...pack, productDisabled: true };
/**
 * A block of the payments brings its message as plain text, one of the products wraps it in an
 * object; the step has the plain form for both.
 */
const ofPayments = { isRechargeBlocked: true, rechargeBlockedMessage: 'Ask your bank' };
const ofProducts = { isRechargeBlocked: true, rechargeBlockedMessage: { text: 'Too many coins' } };

test.each<[string, Partial<BuyAttempt>, BuyStep]>([
  ['a pack', {}, { kind: 'pay', list }],
  ['nothing picked', { pack: null }, { kind: 'ignore' }],
  ['no list', { list: null }, { kind: 'ignore' }],
  ['a guest', { isLoggedIn: false, pack: unverified }, { kind: 'log in' }],
  ['a number to verify', { pack: unverified }, { kind: 'verify number' }],
  ['the same elsewhere', { pack: unverified, asksForNumber: false }, { kind: 'pay', list }],
  ['a locked pack', { pack: locked }, { kind: 'explain lock', pack: locked }],
  [
    'a block of the payments, and a locked pack',
    { pack: locked, list: { ...list, blockedRecharge: ofPayments } },
    { kind: 'explain block', blockedRechargeData: ofPayments },
  ],
  [
    'a block of the products',
    { list: { ...list, ...ofProducts } },
    {
      kind: 'explain block',
      blockedRechargeData: { isRechargeBlocked: true, rechargeBlockedMessage: 'Too many coins' },
    },
  ],
])('%s', (_, change, step) => {
  // The change is spread last and replaces whole fields, which is why rows that alter the list
  // spread `list` themselves.
  expect(nextBuyStep({ ...attempt, ...change })).toEqual(step);
});
