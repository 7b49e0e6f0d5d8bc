/*
 * Checks the logic behind the bill without drawing a screen: which route state may ask for an
 * invoice, how rupees are written, and which status and event follow from the answer to a payout.
 * The payout call and the tracking are replaced by spies.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { CashoutService } from '../service';
import { WalletEventsTracking } from '../WalletEventsTracking';
import { type InvoiceLocationState, invoiceRequest } from './invoiceRequest';
import { payOut } from './payOut';
import { writeInvoiceAmount } from './writeInvoiceAmount';

/**
 * A complete cash-out; the rows below change one field of it at a time.
 */
const summary = { title: 'Summary', bankId: 'hdfc', amountToRedeem: 500 };

// Number turns '12.5' into 12.5 and 'all' into NaN, which is not above 0 and so fails the same
// check as 0. An empty invoiceId counts as none.
test.each<[InvoiceLocationState | null | undefined, ReturnType<typeof invoiceRequest>]>([
  [summary, { accountId: 'hdfc', totalAmount: 500 }],
  [
    { ...summary, amountToRedeem: '12.5' },
    { accountId: 'hdfc', totalAmount: 12.5 },
  ],
  [{ invoiceId: 'order-1' }, { invoiceId: 'order-1' }],
  // None of these may have the server make an invoice.
  [undefined, null],
  [null, null],
  [{ title: 'Invoice', invoiceId: '' }, null],
  [{ ...summary, title: 'Invoice' }, null],
  [{ ...summary, bankId: '' }, null],
  [{ ...summary, amountToRedeem: 0 }, null],
  [{ ...summary, amountToRedeem: 'all' }, null],
])('the screen opened with %j asks for %j', (state, question) => {
  expect(invoiceRequest(state)).toEqual(question);
});

// The amount is split as text and never rounded: '10.125' keeps three decimals, 99.5 is padded to
// two, and the empty whole part of '.5' becomes 0.
test.each([
  [1_234_567, '₹ 12,34,567.00'],
  [99.5, '₹ 99.50'],
  ['10.125', '₹ 10.125'],
  ['.5', '₹ 0.50'],
  [-25, '₹ -25.00'],
])('the bill writes %p as %s', (rupees, text) => {
  expect(writeInvoiceAmount(rupees)).toBe(text);
});

/**
 * A function, so that the rejection arises when payOut asks and not while the table is built.
 */
const answered = (status: number) =>
  Promise.reject(
    new AxiosError('No', undefined, undefined, null, { status, data: {} } as AxiosResponse),
  );

// An empty answer counts as paid, but a text that is no record leaves the outcome open, as a 504
// does.
test.each<[string, () => Promise<unknown>, string, string[]]>([
  ['a record', async () => ({ data: {} }), 'SUCCESS', ['success']],
  ['nothing', async () => '', 'SUCCESS', ['success']],
  ['a refusal', () => answered(400), 'FAILURE', ['failure']],
  // Whoever reads "failed" cashes out again, and may be paid twice.
  ['the page of a proxy', async () => '<html>', 'PENDING', []],
  ['a proxy without an answer', () => answered(504), 'PENDING', []],
  ['silence', () => Promise.reject(new AxiosError('timeout')), 'PENDING', []],
])('after %s a payout is told as it is', async (_, answer, status, events) => {
  jest.spyOn(CashoutService, 'cashOut').mockImplementation(answer);
  const track = jest.spyOn(WalletEventsTracking, 'walletRedeemEvent').mockReturnValue();
  // Rows that expect no event would otherwise see those of the rows before.
  track.mockClear();
  expect(await payOut('invoice-1', 500)).toBe(status);
  expect(track.mock.calls.map(([, coins, outcome]) => [coins, outcome])).toEqual(
    events.map((outcome) => [500, outcome]),
  );
});
