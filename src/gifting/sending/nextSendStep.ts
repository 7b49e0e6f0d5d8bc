import type { GiftOrder, SendAttempt } from './useGiftDraft';

export type SendStep =
  | { kind: 'ignore' | 'self-gift' | 'nothing selected' | 'login' | 'no receiver' }
  | { kind: 'recharge' | 'send'; order: GiftOrder };

/** What a press on the send button leads to. */
export function nextSendStep(attempt: SendAttempt, isSending: boolean): SendStep {
  const { gift, quantity, balance, userId, isLoggedIn, receiverId, hostId } = attempt;
  if (isSending) return { kind: 'ignore' };
  if (receiverId === userId) return { kind: userId === hostId ? 'ignore' : 'self-gift' };
  if (!gift) return { kind: 'nothing selected' };
  if (!isLoggedIn) return { kind: 'login' };

  const order = { ...attempt, gift };
  // The list price, also of a gift on sale.
  if ((gift.inFlowCurrency ?? 0) * quantity > balance) return { kind: 'recharge', order };
  if (hostId === 'unknown') return { kind: 'no receiver' };
  return { kind: 'send', order };
}
