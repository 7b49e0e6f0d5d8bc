/*
 * Keeps each user's list of gifts, recharges and cash outs in memory, newest first. past fills it
 * with samples whose dates count back from the moment it is built, and book puts each later
 * movement on top. Nothing sorts the list, so its order rests on where entries are put.
 */
import type { TransactionRecord } from '../../src/wallet/types';
import type { UserName } from '../host/users';
import { serverState } from './endpoint';
import { picture } from './gifts';

const DAY = 86_400_000;

export interface Entry extends TransactionRecord {
  orderId: string;
  createdAt: number;
  /** The filter that shows it. */
  category: keyof typeof categories;
}

export const categories = {
  GIFTS: 'gifts',
  RECHARGES: 'recharges',
  CASHOUTS: 'cash outs',
};

/**
 * Takes fractions of a day, too: 0.5 is twelve hours ago.
 */
const entry = (daysAgo: number, record: Omit<Entry, 'createdAt'>): Entry => ({
  createdAt: Date.now() - daysAgo * DAY,
  ...record,
});

/** Coins that were bought. */
export const recharge = (
  orderId: string,
  amount: number,
  more: Partial<Entry>,
): Omit<Entry, 'createdAt'> => ({
  orderId,
  category: 'RECHARGES',
  icon: picture('coin'),
  title: 'Ririro recharge',
  amount,
  transactionType: 'CREDIT',
  balanceName: 'RECHARGE',
  currency: 'DORUZ',
  ...more,
});

/** What came in and went out before today, newest first. */
function past(): Entry[] {
  // Thirty gifts, from 4 to 33 days ago. Every third one, beginning with the first, was sent and
  // is a debit in DORUZ; the others were received in ZODA. Amounts rise from 40 to 257.5.
  const gifts = Array.from({ length: 30 }, (_, index) =>
    entry(index + 4, {
      orderId: `gift-${index + 1}`,
      category: 'GIFTS',
      icon: picture('gift'),
      title: index % 3 ? 'Gift received' : 'Gift sent',
      subheading: index % 3 ? `From ${['meera', 'kabir'][index % 2]}` : 'To ravi',
      amount: 40 + index * 7.5,
      transactionType: index % 3 ? 'CREDIT' : 'DEBIT',
      currency: index % 3 ? 'ZODA' : 'DORUZ',
    }),
  );
  // Written in order of age, with the gifts between day 3 and day 40. A new sample must go where
  // its age belongs.
  return [
    entry(0.5, {
      orderId: 'cashout-2',
      category: 'CASHOUTS',
      icon: picture('bank'),
      title: 'Cash out',
      subheading: 'HDFC Bank',
      amount: 1500,
      transactionType: 'PAYOUT',
      currency: 'ZODA',
      status: 'PENDING',
    }),
    entry(1, recharge('recharge-3', 500, { status: 'PENDING' })),
    entry(2, recharge('recharge-2', 1100, { subheading: 'Paid by UPI', isDownloadable: true })),
    entry(3, {
      orderId: 'cashout-1',
      category: 'CASHOUTS',
      icon: picture('bank'),
      title: 'Cash out',
      subheading: 'HDFC Bank',
      amount: 2000,
      transactionType: 'PAYOUT',
      currency: 'ZODA',
      status: 'PROCESSED',
      isDownloadable: true,
    }),
    ...gifts,
    entry(40, recharge('recharge-1', 499, { currency: 'INR', status: 'FAILED' })),
  ];
}

/** Every movement of money that a user can read about. */
export const ledger = serverState<Record<UserName, Entry[]>>(() => ({
  asha: past(),
  ravi: past(),
}));

/**
 * The entry is dated now, so putting it first keeps the newest on top.
 */
export function book(user: UserName, record: Omit<Entry, 'createdAt'>) {
  ledger[user].unshift(entry(0, record));
}
