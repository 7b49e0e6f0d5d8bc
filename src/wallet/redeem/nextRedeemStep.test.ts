/*
 * Checks which step a press on Redeem leads to. Each row changes a complete attempt, one that
 * would show the summary, and names the expected step. Rows that break two conditions at once pin
 * down which one is answered first.
 */
import type { PayoutAccountRecord } from '../cashoutTypes';
import { nextRedeemStep, type RedeemAttempt, type RedeemStep } from './nextRedeemStep';

const account: PayoutAccountRecord = {
  id: 'hdfc',
  type: 'BANK-ACCOUNT',
  vendorStatus: 'ACTIVE',
  identifier: 'XXXX1234',
};
const attempt: RedeemAttempt = {
  conversion: { cashOutAmount: 500 },
  account,
  accountsLoad: 'done',
};
/**
 * The key has to be present with undefined, as the spread then overwrites the account of the base
 * attempt.
 */
const noAccount = { account: undefined };

// Verifying the number comes before both a missing amount and a missing account. Without an
// account, a missing amount is no failure but is passed on as -1.
test.each<[string, Partial<RedeemAttempt>, RedeemStep]>([
  [
    'an amount and an account',
    {},
    {
      kind: 'show summary',
      state: { title: 'Summary', bankId: 'hdfc', amountToRedeem: 500 },
    },
  ],
  ['digits that nobody has converted', { conversion: null }, { kind: 'ignore' }],
  ['a conversion without an amount', { conversion: {} }, { kind: 'explain failure' }],
  ['a number to verify', { asksForNumber: true, conversion: {} }, { kind: 'verify number' }],
  [
    'a number to verify, no account',
    { asksForNumber: true, ...noAccount },
    { kind: 'verify number' },
  ],
  ['no account', noAccount, { kind: 'add account', state: { cashoutAmount: 500 } }],
  [
    'no account and no amount',
    { ...noAccount, conversion: {} },
    { kind: 'add account', state: { cashoutAmount: -1 } },
  ],
  ['accounts on their way', { ...noAccount, accountsLoad: 'running' }, { kind: 'ignore' }],
  [
    'accounts that did not load',
    { ...noAccount, accountsLoad: 'failed' },
    { kind: 'load accounts' },
  ],
])('%s', (_, change, step) => {
  expect(nextRedeemStep({ ...attempt, ...change })).toEqual(step);
});
