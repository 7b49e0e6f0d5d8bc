/*
 * Finds the line of text for a payment, from the server, the error or the usual texts. Pages that
 * sell something other than coins can pass their own `goods`.
 */
import { PaymentTransactionMetaData } from '../constants';
import { PaymentGatewayStatus } from '../enums';
import type { CheckoutState } from '../state';

const { ACKNOWLEDGE_SUCCESS, ACKNOWLEDGE_FAILURE, ACKNOWLEDGE_GATEWAY_FAILURE, PAYMENT_FAILURE } =
  PaymentGatewayStatus;

/**
 * For these statuses a given `errorDescription` replaces the usual line; elsewhere it is ignored.
 */
const EXPLAINED = [ACKNOWLEDGE_FAILURE, ACKNOWLEDGE_GATEWAY_FAILURE, PAYMENT_FAILURE];

/** What is said of the goods. */
interface GoodsTexts {
  paid?: string;
  unsettled: string;
}

const COINS: GoodsTexts = {
  paid: PaymentTransactionMetaData[ACKNOWLEDGE_SUCCESS]?.subtitle,
  unsettled:
    'Your coins come as soon as your last payment is confirmed. If they aren’t there in ten minutes, you can pay again.',
};

/** The line under the heading. */
export function getMessage(payment: CheckoutState, goods = COINS): string | undefined {
  const { rechargeStatus, isUnsettled, captureDetails, errorDescription } = payment;
  // Goes first, because the text for the status alone would not say that the money's fate is still
  // open.
  if (isUnsettled) return goods.unsettled;
  // The server may want to say nothing.
  if (rechargeStatus === ACKNOWLEDGE_SUCCESS) return captureDetails?.message ?? goods.paid;
  const usual = PaymentTransactionMetaData[rechargeStatus]?.subtitle;
  // An empty description falls through to the usual line, unlike an empty success message, which
  // `??` keeps.
  return (EXPLAINED.includes(rechargeStatus) && errorDescription) || usual;
}
