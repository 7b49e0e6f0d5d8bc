import type { GiftOrder, SendAttempt } from './useGiftDraft';

export type SendStep =
  | { kind: 'ignore' | 'self-gift' | 'nothing selected' | 'login' | 'no receiver' }
  | { kind: 'ask for balance' | 'coins may be gone' }
  | { kind: 'recharge' | 'send'; order: GiftOrder };

/**
 * What a press on the send button leads to. Once the balance was asked for, `before` is the attempt
 * as it was until then. When no answer came, the server decides whether the coins suffice.
 */
export function nextSendStep(attempt: SendAttempt, before?: SendAttempt): SendStep {
  const { gift, quantity, userId, isLoggedIn, receiverId, hostId } = attempt;
  const { balance, isBalanceKnown, isGiftInDoubt } = attempt;
  if (receiverId === userId) return { kind: userId === hostId ? 'ignore' : 'self-gift' };
  if (!gift) return { kind: 'nothing selected' };
  if (!isLoggedIn) return { kind: 'login' };

  // The list price, also of a gift on sale.
  const isShort = (gift.inFlowCurrency ?? 0) * quantity > balance;
  if (!before && (isGiftInDoubt || (isShort && !isBalanceKnown))) {
    return { kind: 'ask for balance' };
  }
  // A lost gift that has cost nothing can be sent again.
  const hasCost = before?.isGiftInDoubt && balance !== before.balance;
  if (isGiftInDoubt || hasCost) return { kind: 'coins may be gone' };

  const order = { ...attempt, gift };
  if (isShort && isBalanceKnown) return { kind: 'recharge', order };
  if (hostId === 'unknown') return { kind: 'no receiver' };
  return { kind: 'send', order };
}
