/*
 * Maps a payment status to one of the few looks of the animated sign. A status that isn't listed,
 * such as ACKNOWLEDGE_PROCESSING, looks pending. `resultView` also relies on this mapping to tell
 * whether a payment has ended.
 */
import { Status } from '../../ui/status/Status';
import { PaymentGatewayStatus } from '../enums';

const animations: Partial<Record<PaymentGatewayStatus, Status>> = {
  [PaymentGatewayStatus.PAYMENT_SUCCESS]: Status.SUCCESS,
  [PaymentGatewayStatus.ACKNOWLEDGE_SUCCESS]: Status.SUCCESS,
  [PaymentGatewayStatus.PAYMENT_FAILURE]: Status.FAILURE,
  [PaymentGatewayStatus.ACKNOWLEDGE_FAILURE]: Status.FAILURE,
  [PaymentGatewayStatus.ACKNOWLEDGE_GATEWAY_FAILURE]: Status.FAILURE,
  [PaymentGatewayStatus.TRY_LATER]: Status.TRY_LATER,
};

/** The look of the bubble over a payment. */
export const getAnimationStatus = (rechargeStatus: PaymentGatewayStatus) =>
  animations[rechargeStatus] ?? Status.PENDING;
