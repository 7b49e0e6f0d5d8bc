import { PaymentOptionType } from '../app/constants';
import type { PaymentMethod, PaymentMethodsData } from './types';

const { RAZORPAY, RAZORPAY_CUSTOM } = PaymentOptionType;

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
