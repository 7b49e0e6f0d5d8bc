import { isAndroid, PaymentOptionType } from '../app/constants';
import type { PaymentMethod, PaymentMethodsData } from './types';

const { APPLE_STORE, GOOGLE_PLAY, RAZORPAY, RAZORPAY_CUSTOM } = PaymentOptionType;

/** The gateways that offers can be limited to, in the order in which a pack lists its offers. */
export const ALL_GATEWAYS = [APPLE_STORE, GOOGLE_PLAY, RAZORPAY, RAZORPAY_CUSTOM] as const;

/** Who can take money for us. With a further one the compiler names the places that need to know it. */
export type Gateway = `${(typeof ALL_GATEWAYS)[number]}`;

/** What this device can pay with. */
export const AVAILABLE_PAYMENT_METHODS = isAndroid
  ? [RAZORPAY, RAZORPAY_CUSTOM, GOOGLE_PLAY]
  : [APPLE_STORE];

/** The ways to pay that we offer. Our own checkout page stands in for the gateway's. */
export function offeredMethods({
  isRechargeBlocked,
  paymentMethods,
}: PaymentMethodsData): PaymentMethod[] {
  if (isRechargeBlocked) return [];
  return (paymentMethods ?? []).map((method) =>
    method.gatewayCode === RAZORPAY ? { name: 'Razorpay', gatewayCode: RAZORPAY_CUSTOM } : method,
  );
}
