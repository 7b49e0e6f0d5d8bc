import type { UserName } from '../host/users';
import { refuse, serverState } from './endpoint';
import { purses } from './gifting';
import { book } from './ledger';
import { type Signed, senderOf } from './sender';

/** How things for coins are sold: items of the store, entry effects and passes. */
export const coinTill = serverState(() => ({
  next: 'works' as
    | 'works'
    | 'too few coins'
    | 'refused'
    | 'charged without an answer'
    | 'charged, then broken',
  /** The real servers have two numbers for it. */
  tooFewCoins: 4008 as 4008 | 5001,
}));

interface Ware {
  name: string;
  price: number;
  icon?: string;
}

/** Takes the coins, hands over what they buy, and answers, if it comes to that. */
export function sell<Answer>(
  request: Signed,
  { name, price, icon }: Ware,
  handOver: (buyer: UserName) => Answer,
): Answer {
  const { handle } = senderOf(request);
  const purse = purses[handle];
  if (coinTill.next === 'refused') refuse(409, { error: { message: 'Sold out for today' } });
  if (coinTill.next === 'too few coins' || purse.DORUZ < price) {
    refuse(402, { error: { customErrorCode: coinTill.tooFewCoins, message: 'Too few coins' } });
  }
  purse.DORUZ -= price;
  book(handle, {
    orderId: `item-${Date.now()}`,
    category: 'GIFTS',
    icon,
    title: name,
    amount: price,
    transactionType: 'DEBIT',
    currency: 'DORUZ',
  });
  const answer = handOver(handle);
  if (coinTill.next === 'charged without an answer') refuse(504, { message: 'Gateway time-out' });
  if (coinTill.next === 'charged, then broken') refuse(500, { message: 'Internal server error' });
  return answer;
}
