import { setMayBePaid } from '../premium/purchase/pendingPayment';
import { PaymentGatewayStatus } from '../recharge/enums';
import type { Purchase } from './gateways/Purchase';

const {
  ACKNOWLEDGE_PROCESSING,
  ACKNOWLEDGE_SUCCESS,
  ACKNOWLEDGE_FAILURE,
  ACKNOWLEDGE_GATEWAY_FAILURE,
  PAYMENT_FAILURE,
  TRY_LATER,
} = PaymentGatewayStatus;

/** After any other state it is as it was. */
const mayBePaid: Partial<Record<PaymentGatewayStatus, boolean>> = {
  [ACKNOWLEDGE_PROCESSING]: true,
  [ACKNOWLEDGE_SUCCESS]: true,
  [ACKNOWLEDGE_FAILURE]: true,
  [ACKNOWLEDGE_GATEWAY_FAILURE]: false,
  [PAYMENT_FAILURE]: false,
  [TRY_LATER]: false,
};

/**
 * The premium page sells nothing until its record tells of this payment, whichever way the user goes
 * back to it, and whenever the answer comes.
 */
export function notePremiumPayment(
  { commonBodyData, userId }: Purchase,
  status: PaymentGatewayStatus,
) {
  const isPaid = mayBePaid[status];
  if (commonBodyData?.entity === 'ZUBI_PREMIUM' && isPaid !== undefined) {
    setMayBePaid(isPaid, userId);
  }
}
