/*
 * Buys a pack in the App Store in two stages: our server makes the order, then the host's purchase
 * flow runs under that order's id. The id is stored in the purchase and passed to nameOrder before
 * the host is called, so the order is known while the store is open. Failures in either stage come
 * back as a StoreEnd instead of a rejection. Before the host is asked the end is NOT_PAID;
 * afterwards it follows from the host's answer.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { NativeInAppBilling } from '../../app/host/NativeInAppBilling';
import { isNativeV2Available } from '../../app/hostVersion';
import type { RechargeOption } from '../../app/rechargeOption';
import { Status } from '../../ui/status/Status';
import { PaymentGateway } from '../enums';
import { sendPaymentMethodEvent, sendTransactionStatusEvent } from '../events';
import { PaymentsService } from '../service';
import { UNKNOWN } from '../state';
import type { OrderDetails } from '../types';
import type { Purchase } from './Purchase';
import {
  checkOrder,
  endOf,
  type NameOrder,
  NOT_PAID,
  readFailure,
  readResult,
  type StoreEnd,
  statusText,
} from './storePurchase';

const { APPST } = PaymentGateway;

export async function createApplePayOrder(
  purchase: Purchase,
  nameOrder: NameOrder,
  { isRetry = false } = {},
): Promise<StoreEnd> {
  const { pack } = purchase;
  const productId = pack?.appleStoreProductId;
  if (!productId) return NOT_PAID;
  let order: string;
  try {
    const orderDetails = await createOrder(purchase, productId);
    order = checkOrder(purchase, orderDetails.transactionId);
    purchase.transactionId = order;
    nameOrder(order, orderDetails);
  } catch (error) {
    // The host hasn't been called yet, so no order id goes with this event, only the product.
    sendTransactionStatusEvent(purchase, APPST, 'FAILURE_order_creation', {
      iapMeta: { productId },
    });
    ErrorHandler.reportStringError(
      `Error creating Apple Pay order for productId : ${productId}`,
      statusText(error),
    );
    return NOT_PAID;
  }
  sendPaymentMethodEvent(purchase, APPST, isRetry);
  return purchaseAppleStoreCoin(purchase, pack, order);
}

async function createOrder(purchase: Purchase, productId: string): Promise<OrderDetails> {
  const { commonBodyData, isWelcomePack } = purchase;
  // Without the V2 host the whole answer is returned as it came, and a falsy isWelcomePack leaves
  // its key out of the request.
  if (!isNativeV2Available()) {
    return PaymentsService.createApplePayOrder({
      productId,
      ...commonBodyData,
      ...(isWelcomePack && { isWelcomePack }),
    });
  }
  const { data } = await PaymentsService.initiateOrderV2({
    orderType: 'PURCHASE',
    gateway: APPST,
    productId,
    referrer: '',
    ...commonBodyData,
  });
  // The names shift by one: { orderId: 'A', gatewayTransactionId: 'B' } becomes transactionId 'A'
  // and orderId 'B'.
  return { transactionId: data?.orderId, orderId: data?.gatewayTransactionId };
}

async function purchaseAppleStoreCoin(
  purchase: Purchase,
  pack: RechargeOption,
  transactionId: string,
): Promise<StoreEnd> {
  const orderDetails = { transactionId, orderId: transactionId };
  try {
    const result = readResult(await NativeInAppBilling.startPurchaseFlowIOS(pack, transactionId));
    const { status, message, productId } = result ?? {};
    const iapMeta = { productId };
    // The store may still take the money, so no success or failure is sent.
    if (status === Status.PENDING) return UNKNOWN;
    if (status === Status.SUCCESS) {
      sendTransactionStatusEvent(purchase, APPST, status, { orderDetails, iapMeta });
      return { kind: 'paid', captureDetails: { status, message } };
    }
    sendTransactionStatusEvent(purchase, APPST, 'FAILURE_ios_inApp', { orderDetails, iapMeta });
    // Caught just below, so this path sends a second event, and endOf picks the end as it does for
    // a rejection by the host.
    throw new Error(`The purchase ended with ${status}`);
  } catch (error) {
    const failure = readFailure(error);
    const end = endOf(failure);
    const isCancelled = end.kind === 'cancelled';
    sendTransactionStatusEvent(purchase, APPST, isCancelled ? Status.CLOSED : Status.FAILURE, {
      orderDetails,
      errorMeta: { error_code: failure.code, error_reason: failure.message },
      iapMeta: { productId: pack.appleStoreProductId },
    });
    if (!isCancelled) {
      ErrorHandler.reportStringError(`Error for transaction: ${transactionId}`, statusText(error));
    }
    return end;
  }
}
