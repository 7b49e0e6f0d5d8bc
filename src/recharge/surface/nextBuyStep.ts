import type { RechargeOption } from '../../app/rechargeOption';
import type { PaymentMethodsData, RechargeList } from '../types';

/** What holds when Buy is pressed. */
export interface BuyAttempt {
  isLoggedIn: boolean;
  /** What is for sale; null while nothing may be bought yet. */
  list: RechargeList | null;
  pack: RechargeOption | null;
  /** Some packs are sold here only to who has verified their phone number. */
  asksForNumber: boolean;
}

export type BuyStep =
  | { kind: 'ignore' | 'log in' | 'verify number' }
  | { kind: 'explain block'; blockedRechargeData: PaymentMethodsData }
  | { kind: 'explain lock'; pack: RechargeOption }
  | { kind: 'pay'; list: RechargeList };

/** What a press on Buy leads to. */
export function nextBuyStep({ isLoggedIn, list, pack, asksForNumber }: BuyAttempt): BuyStep {
  if (!list || !pack) return { kind: 'ignore' };
  if (!isLoggedIn) return { kind: 'log in' };
  if (asksForNumber && pack.isUserMobileVerifiedReqd) return { kind: 'verify number' };
  const blockedRechargeData = blockOf(list);
  if (blockedRechargeData) return { kind: 'explain block', blockedRechargeData };
  if (pack.productDisabled) return { kind: 'explain lock', pack };
  return { kind: 'pay', list };
}

/** Either answer of the server can say that this user may not buy coins, each in its own form. */
function blockOf(list: RechargeList): PaymentMethodsData | undefined {
  if (list.blockedRecharge) return list.blockedRecharge;
  if (!list.isRechargeBlocked) return undefined;
  return { isRechargeBlocked: true, rechargeBlockedMessage: list.rechargeBlockedMessage?.text };
}
