import { PaymentGatewayStatus } from './enums';
import type { CheckoutState } from './state';

const { PAYMENT_SUCCESS, ACKNOWLEDGE_SUCCESS, ACKNOWLEDGE_REJECT, TRY_LATER } =
  PaymentGatewayStatus;

const promotionStatuses: Partial<Record<PaymentGatewayStatus, string>> = {
  [PAYMENT_SUCCESS]: 'PAYMENT_SUCCESS',
  [ACKNOWLEDGE_SUCCESS]: 'PAYMENT_SUCCESS',
  [ACKNOWLEDGE_REJECT]: '',
  [TRY_LATER]: '',
};

/** The state of a payment as the host knows it of a promoted video. It looks into failures itself. */
export const promotionStatus = (status: PaymentGatewayStatus) =>
  promotionStatuses[status] ?? 'PAYMENT_PENDING';

/** What the host gets with every result. */
export const transactionData = ({ orderDetails, rechargeStatus, captureDetails }: CheckoutState) =>
  JSON.stringify({ orderDetails, rechargeStatus, captureDetails });
