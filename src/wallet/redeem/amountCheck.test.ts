/*
 * Checks how typed text becomes digits, and which message, if any, an amount gets. The tables
 * change one thing at a time against a shared layout and sit on the edges of each limit, where an
 * amount equal to the limit passes.
 */
import type { CashoutLayoutRecord, PayoutAccountRecord } from '../cashoutTypes';
import { amountError, readDigits } from './amountCheck';

// Empty text stays empty, while text without a digit becomes 0. The 22 digits must come back
// unchanged, which a detour through a number would spoil.
test.each([
  ['', ''],
  ['1,2a3', '123'],
  ['0012', '12'],
  ['0', '0'],
  ['abc', '0'],
  ['9999999999999999999999', '9999999999999999999999'],
])('%j typed is %j', (text, digits) => {
  expect(readDigits(text)).toBe(digits);
});

const layout: Partial<CashoutLayoutRecord> = {
  balance: 20_000,
  minimumRedeemable: 1000,
  maximumRedeemable: 10_000,
  minimumCashoutForNewAccount: 5000,
};
const tooLittle = 'Minimum mints required for redeeming is 1,000';
const tooMuch = 'Maximum 10,000 mints can be redeem at a time';
const tooPoor = 'Insufficient mints in your wallet';

// The order of the checks matters: 10001 with a balance of 5000 breaks two limits, and the maximum
// is the one reported. Zero is refused even without a minimum.
test.each<[string, Partial<CashoutLayoutRecord>, string | null]>([
  ['', {}, tooLittle],
  ['0', {}, tooLittle],
  ['999', {}, tooLittle],
  ['1000', {}, null],
  ['10000', {}, null],
  ['10001', {}, tooMuch],
  ['10001', { balance: 5000 }, tooMuch],
  ['5001', { balance: 5000 }, tooPoor],
  ['5000', { balance: 5000 }, null],
  ['0', { minimumRedeemable: undefined }, 'Minimum mints required for redeeming is 0'],
  ['10001', { maximumRedeemable: undefined }, null],
])('%j under %j: %s', (digits, change, error) => {
  expect(amountError(digits, { ...layout, ...change })).toBe(error);
});

const limit24HrsMessage = 'Not more than 5,000 today';

// These amounts keep within the other limits, so only the daily one can object: 4000 + 1000 just
// reaches 5000, and 4001 goes over.
test.each<[string, Partial<PayoutAccountRecord>, string | null]>([
  ['4000', {}, null],
  ['4001', {}, limit24HrsMessage],
  ['4001', { cashoutAmountIn24Hrs: undefined }, null],
  ['4001', { isNewAccount: false }, null],
  ['4001', { limit24HrsMessage: '' }, null],
])('%j to a new account, %j: %s', (digits, change, error) => {
  const account: PayoutAccountRecord = {
    id: 'a',
    type: 'BANK-ACCOUNT',
    vendorStatus: 'ACTIVE',
    identifier: 'XXXX1234',
    isNewAccount: true,
    cashoutAmountIn24Hrs: 1000,
    limit24HrsMessage,
    ...change,
  };
  expect(amountError(digits, layout, account)).toBe(error);
});
