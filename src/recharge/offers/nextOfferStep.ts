import type { GatewayCode, RechargeOption } from '../../app/rechargeOption';
import type { PaymentMethodsData, WelcomeOffer } from '../types';

export type OfferStep =
  | { kind: 'ignore' | 'log in' }
  | { kind: 'explain block'; blockedRechargeData: PaymentMethodsData }
  | { kind: 'pay'; pack: RechargeOption; paymentOptions: GatewayCode[] };

/** What a press on the button of a welcome offer leads to. */
export function nextOfferStep(
  { options, availablePaymentOptions: payment = [] }: Partial<WelcomeOffer>,
  isLoggedIn: boolean,
): OfferStep {
  const pack = options?.[0];
  if (!pack) return { kind: 'ignore' };
  if (!isLoggedIn) return { kind: 'log in' };
  if (!Array.isArray(payment)) return { kind: 'explain block', blockedRechargeData: payment };
  // Everything that follows reckons in rupees.
  const inRupees = { ...pack, amount: pack.amount / 100 };
  return { kind: 'pay', pack: inRupees, paymentOptions: payment };
}
