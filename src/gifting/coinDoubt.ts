import { outcomeOf, statusOf } from '../app/api/outcome';
import { doubtAbout } from '../app/doubts';
import { getUserId } from '../app/user/identity';

/** What a user had before something that may have cost coins. It ends when their coins are counted. */
export const coinDoubt = doubtAbout<{ balance: number }>('coins');

/** A server that broke down may have taken the coins before. */
export function mayHaveCost(error: unknown): boolean {
  const status = statusOf(error) ?? 0;
  return outcomeOf(error) === 'unknown' || (status >= 500 && status < 600);
}

/** Sends what costs coins. Who gets no answer is in doubt. */
export async function payInCoins<Answer>(
  balance: number,
  send: () => Promise<Answer>,
): Promise<Answer> {
  const payer = getUserId();
  const before = { balance };
  // Already now: this run can end before the answer comes.
  coinDoubt.write(before, payer);
  try {
    const answer = await send();
    coinDoubt.write(undefined, payer);
    return answer;
  } catch (error) {
    // Coins that were counted meanwhile may be those before the payment.
    coinDoubt.write(mayHaveCost(error) ? before : undefined, payer);
    throw error;
  }
}
