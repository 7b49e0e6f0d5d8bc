import { mayHaveActed } from '../../app/api/outcome';
import { doubtAbout } from '../../app/doubts';
import { Toast } from '../../app/host/Toast';
import { getUserId } from '../../app/user/identity';

/**
 * What a user had before something that may have cost coins, where that was known. It ends when all of
 * them are still there, or when the user has been told.
 */
export const coinDoubt = doubtAbout<{ balance?: number }>('coins');

/** Who waits for an answer. What is counted until then says nothing of what they pay for. */
const payers = new Set<string>();

/** For whoever has counted somebody's coins. */
export function endDoubtIfAllThere(balance: number, owner: string) {
  if (payers.has(owner) || coinDoubt.read(owner)?.balance !== balance) return;
  coinDoubt.write(undefined, owner);
}

/** Once the coins are counted, there is no more to know. */
export function tellCoinDoubt(text: string, areCoinsCounted: boolean) {
  Toast.show(text, Toast.SHORT);
  if (areCoinsCounted) coinDoubt.write(undefined);
}

/** Sends what costs coins. Who gets no answer is in doubt. */
export async function payInCoins<Answer>(
  balance: number | undefined,
  send: () => Promise<Answer>,
): Promise<Answer> {
  const payer = getUserId();
  const before = { balance };
  // Already now: this run can end before the answer comes.
  coinDoubt.write(before, payer);
  payers.add(payer);
  try {
    const answer = await send();
    // Whoever has left the phone to somebody else doesn't hear of it, and may want to pay again.
    if (getUserId() === payer) coinDoubt.write(undefined, payer);
    return answer;
  } catch (error) {
    // The wallet may have shown them coins from before the payment.
    coinDoubt.write(mayHaveActed(error) ? before : undefined, payer);
    throw error;
  } finally {
    payers.delete(payer);
  }
}
