/*
 * Buys a pack in Google Play under an order id, which our server makes for V2 hosts and which is
 * put together here for older ones. The purchase carries the current id before each event goes
 * out, and nameOrder hears the final one before the store opens. Whatever goes wrong in ordering,
 * in the host or in judging its answer lands in one catch, where endOf turns it into the end that
 * is returned.
 */
import type { EventRecord } from '../../app/analytics/buildRecord';
import { eventService } from '../../app/analytics/eventService';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { NativeInAppBilling } from '../../app/host/NativeInAppBilling';
import { isNativeV2Available } from '../../app/hostVersion';
import { Status } from '../../ui/status/Status';
import { PaymentGateway, PaymentGatewayStatus } from '../enums';
import {
  sendGiapSelectionEvent,
  sendPaymentMethodEvent,
  sendTransactionStatusEvent,
} from '../events';
import { PaymentsService } from '../service';
import { UNKNOWN } from '../state';
import type { Purchase } from './Purchase';
import {
  checkOrder,
  endOf,
  type NameOrder,
  readFailure,
  readResult,
  type StoreEnd,
  type StoreResult,
  statusText,
} from './storePurchase';

const { GPLAY } = PaymentGateway;

export interface GooglePlayOptions {
  /**
   * Only marks the payment method event; the purchase runs the same way.
   */
  isRetry?: boolean;
  /** The checkout page has sent the user here, and has something to tell analytics. */
  eventPayload?: EventRecord;
}

export async function purchaseCoin(
  purchase: Purchase,
  nameOrder: NameOrder,
  { isRetry = false, eventPayload }: GooglePlayOptions = {},
): Promise<StoreEnd> {
  const productId = purchase.pack?.googlePlayProductId;
  if (!productId) {
    return { kind: 'failed', rechargeStatus: PaymentGatewayStatus.ACKNOWLEDGE_REJECT };
  }
  // Does nothing without a payload. The id comes last, so it replaces one that the page has sent.
  const tellPagesEvent = (transactionId: string) =>
    eventPayload && eventService.sendEvent({ ...eventPayload, transactionId });

  try {
    // User 'u7' at 1000 ms gives 'u7_1000'. With a V2 host this id serves the first event only,
    // until the server's replaces it.
    let order = `${purchase.userId}_${Date.now()}`;
    purchase.transactionId = order;
    sendPaymentMethodEvent(purchase, GPLAY, isRetry);
    if (isNativeV2Available()) order = await createOrder(purchase, productId);
    purchase.transactionId = order;
    nameOrder(order);
    tellPagesEvent(order);
    sendGiapSelectionEvent(purchase, GPLAY, order);
    const answer = await NativeInAppBilling.startPurchaseFlow(productId, order);
    // judge throws for a failed or closed purchase, and inside this try that is handled like a
    // rejection by the host.
    return judge(purchase, productId, readResult(answer));
  } catch (error) {
    const failure = readFailure(error);
    const { code = 'unknown', message, userInfo } = failure;
    const end = endOf(failure);
    // A cancelled purchase is no error: it sends no failure event and no report.
    if (end.kind === 'cancelled') return end;
    tellPagesEvent(`order_creation_failed_${code}_${message}`);
    sendTransactionStatusEvent(purchase, GPLAY, Status.FAILURE, {
      errorMeta: { error_reason: message, error_code: code },
      iapMeta: { orderId: userInfo?.orderId, productId },
    });
    ErrorHandler.reportStringError(
      `google play failed for product id ${productId}`,
      statusText(error),
    );
    return end;
  }
}

async function createOrder(purchase: Purchase, productId: string) {
  // commonBodyData is spread last, so its fields win over those of the same name above.
  const { data } = await PaymentsService.initiateOrderV2({
    orderType: 'PURCHASE',
    gateway: GPLAY,
    productId,
    referrer: purchase.referrer,
    ...purchase.commonBodyData,
  });
  return checkOrder(purchase, data?.orderId);
}

/** Older hosts leave the status out: what they answer was paid. */
function judge(purchase: Purchase, productId: string, result?: StoreResult): StoreEnd {
  if (!result) {
    sendTransactionStatusEvent(purchase, GPLAY, 'FAILURE_android_inApp');
    throw new Error('The host has no store');
  }
  const { orderId, status, message } = result;
  if (status === Status.PENDING) return UNKNOWN;
  if (status === Status.FAILURE || status === Status.CLOSED) {
    // Gives the answer the shape of a host error: the catch above reads the code, the message and
    // userInfo.orderId.
    throw Object.assign(new Error(message), { code: status, userInfo: result });
  }
  // A missing status gets here too and counts as SUCCESS in the event, while captureDetails keeps
  // it undefined.
  sendTransactionStatusEvent(purchase, GPLAY, Status.SUCCESS, {
    iapMeta: { orderId: orderId || 'unknown', productId },
  });
  return { kind: 'paid', captureDetails: { status, message } };
}
