/*
 * Renders lists of wallet transactions from fixed records, to show how a row copes with missing,
 * overlong or unreadable values and how it looks for spot transactions. Both pages pass their
 * records through one helper, which draws a row for each and hands on the flag for the spot
 * history.
 */
import { ScrollView } from 'react-native';
import { tw } from '../../src/ui/tw';
import { TransactionItem } from '../../src/wallet/history/TransactionItem';
import type { TransactionRecord } from '../../src/wallet/types';
import { picture } from '../api/gifts';

/**
 * Months count from zero, so 0 is January. A fixed noon in UTC keeps the calendar day the same in
 * time zones up to eleven hours away.
 */
const createdAt = Date.UTC(2026, 0, 5, 12);

/**
 * Goes from an empty record to a full one with texts too long for their space. The last has a date
 * that can't be parsed.
 */
const odd: TransactionRecord[] = [
  {},
  { title: 'Only a title' },
  { icon: picture('gift'), amount: 1234567.5, currency: 'DORUZ' },
  {
    icon: picture('bank'),
    title: 'A title that is far too long for the width of any phone, and for two lines as well',
    subheading: 'A subheading that is far too long for it, too',
    createdAt,
    amount: 1234567.5,
    currency: 'ZODA',
    transactionType: 'PAYOUT',
    status: 'PENDING',
  },
  { title: 'Nobody can read its date', subheading: 'Soon', createdAt: 'soon', status: 'FAILED' },
];

/**
 * A payment and its refund, sharing one orderId. The map adds the common fields last, so they
 * would win over a field of the same name in a record.
 */
const paid: TransactionRecord[] = [
  {
    title: 'Promotion',
    orderId: 'spot-1',
    amount: 199,
    transactionType: 'DEBIT',
    status: 'SUCCESS',
  },
  { title: 'Refund', orderId: 'spot-1', amount: 199, transactionType: 'CREDIT', status: 'SUCCESS' },
].map((record) => ({ ...record, icon: picture('rocket'), createdAt, currency: 'INR' }));

/**
 * The place serves as key because the records offer nothing better: some have no id, and the two
 * paid ones share theirs.
 */
const rows = (records: TransactionRecord[], isSpotTransactionHistory = false) => (
  <ScrollView style={tw.style('bg-black')}>
    {records.map((transaction, place) => (
      <TransactionItem
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        key={place}
        transaction={transaction}
        isSpotTransactionHistory={isSpotTransactionHistory}
      />
    ))}
  </ScrollView>
);

export default {
  'Odd records': () => rows(odd),
  'Of another feature': () => rows(paid, true),
};
