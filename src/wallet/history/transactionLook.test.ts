/*
 * Checks how a record's id, status and invoice are settled, and how its moment is written. look
 * shortens the outcome of detailsOf to three values, so that each case fits on a line.
 */
import type { TransactionRecord } from '../types';
import { detailsOf, writeMoment } from './transactionLook';

/**
 * The first currency's invoices are files, the second's have a screen.
 */
const currencies = { inFlowCurrency: 'DORUZ', outFlowCurrency: 'ZODA' };

const look = (record: TransactionRecord, isSpotTransactionHistory = false) => {
  const { shownId, status, isCreditNote, invoice } = detailsOf(record, {
    currencyName: record.currency,
    isSpotTransactionHistory,
    currencies,
  });
  // A credit note replaces the kind of invoice only where there is one; null stays null.
  return [shownId, status, invoice && (isCreditNote ? 'credit note' : invoice)];
};

/**
 * The three base records differ by currency, and the cases below change one or two fields of them.
 */
const bought = { orderId: '7', currency: 'DORUZ', isDownloadable: true };
const earned = { ...bought, currency: 'ZODA', status: 'PROCESSED' };
const paid = { orderId: '7', currency: 'INR', status: 'SUCCESS' };

// Coins need isDownloadable for an invoice, rupees need the status "SUCCESS" or "REFUND". So the
// failed payment has none although it is marked downloadable.
test.each<[string, TransactionRecord, ReturnType<typeof look>]>([
  ['an empty record', {}, ['', 'Completed', null]],
  ['a purchase', bought, ['7', 'Completed', 'file']],
  ['one without an invoice', { ...bought, isDownloadable: false }, ['7', 'Completed', null]],
  ['one without an order', { ...bought, orderId: undefined }, ['', 'Completed', null]],
  [
    'one that was given back',
    { ...bought, balanceName: 'RECHARGE', operationType: 'REVERT' },
    ['7', 'Completed', 'credit note'],
  ],
  ['a cash-out', earned, ['7', 'PROCESSED', 'screen']],
  ['a payment', paid, ['7', 'SUCCESS', 'file']],
  ['a failed payment', { ...paid, status: 'FAILED', isDownloadable: true }, ['7', 'FAILED', null]],
  [
    'money that came back',
    { ...paid, status: 'REFUND', transactionType: 'CREDIT' },
    ['7', 'REFUND', 'credit note'],
  ],
])('%s', (_, record, expected) => {
  expect(look(record)).toEqual(expected);
});

test('only what other features give back has an id of its own', () => {
  const refund = { ...paid, transactionType: 'CREDIT' };
  expect(look(refund, true)).toEqual(['r_7', 'SUCCESS', 'credit note']);
  // Without an order id no "r_" is written either.
  expect(look({ ...refund, orderId: undefined }, true)).toEqual(['', 'SUCCESS', null]);
  expect(look(paid, true)).toEqual(['7', 'SUCCESS', 'file']);
});

// Both valid moments are in local time, so the day doesn't shift with the machine's time zone.
// Month 0 is January.
test.each([
  [new Date(2026, 0, 5).getTime(), '05/01/2026'],
  ['2026-01-05T12:00:00', '05/01/2026'],
  [undefined, ''],
  ['soon', ''],
])('the date of %p is %p', (moment, date) => {
  expect(writeMoment(moment, 'DD/MM/YYYY')).toBe(date);
});
