import type { AnalyticsEvent } from '../../app/analytics/buildRecord';
import { EventModule } from '../../app/analytics/EventModule';
import { Toast } from '../../app/host/Toast';
import { isRecord } from '../../app/json';
import { translate } from '../../app/texts';
import type { Checkout } from '../createCheckout';
import { PaymentGateway, PaymentGatewayStatus, PaymentMessageType } from '../enums';
import { onPaymentEvent, sendTransactionStatusEvent } from '../events';
import { type CheckoutState, isPaid, isRunning, type Outcome, showsPage } from '../state';
import type { CheckoutPageMessage, OrderDetails } from '../types';
import { purchaseCoin } from './googlePlay';
import { inUpiApp } from './inUpiApp';
import type { PageGateway } from './pages';
import { upiIntentPaymentHandler } from './upi';

const { PAYMENT_FAILURE, ACKNOWLEDGE_FAILURE, TRY_LATER } = PaymentGatewayStatus;

type PageData = CheckoutPageMessage['postMessageData'];

const textOf = (value: unknown) => (value ? String(value) : undefined);

/** Obeys a message of the checkout page. */
export function onWebviewAction(
  checkout: Checkout,
  message: CheckoutPageMessage,
  method: PageGateway,
) {
  const { status, postMessageData: data } = message;
  switch (status) {
    case PaymentMessageType.TOAST:
      if (data?.message) Toast.show(String(data.message), Toast.LONG);
      return;
    case PaymentMessageType.EVENT: {
      const body = isRecord(data?.data) ? data.data : undefined;
      return onPaymentEvent(checkout.getPurchase(), body, data?.type ?? undefined);
    }
    case PaymentMessageType.GROUP_EVENT:
      return EventModule.trackGroupEvent(textOf(data?.groupName), data?.event as AnalyticsEvent);
    default:
      if (counts(checkout.getState(), status)) goOn(checkout, message, method);
  }
}

const ORDERS = [PaymentMessageType.CREATE_ORDER, PaymentMessageType.UPI_INTENT] as string[];
const SUCCESSES = [PaymentMessageType.SUCCESS, PaymentMessageType.WALLET_SUCCESS] as string[];

/**
 * The page leads while it is shown, but to no other order while one is open in a UPI app. After that
 * only a success is news, unless another payment has begun: the user may have closed the page just as
 * the bank took the money. The sheet may be asking about an earlier attempt by then, without a way to pay.
 */
const counts = (state: CheckoutState, status: string) =>
  showsPage(state)
    ? !(ORDERS.includes(status) && inUpiApp.has(state.currentOrder))
    : SUCCESSES.includes(status) && !isPaid(state) && !(isRunning(state) && state.selectedPayment);

function goOn(
  checkout: Checkout,
  { status, postMessageData: data }: CheckoutPageMessage,
  method: PageGateway,
) {
  const purchase = checkout.getPurchase();
  const { currentOrder: order, orderDetails } = checkout.getState();
  const settle = (outcome: Outcome) => checkout.settle(purchase, order, outcome);

  switch (status) {
    case PaymentMessageType.CLOSED:
    case PaymentMessageType.NAVIGATE_BACK:
      return checkout.handleUserCancel(method);

    case PaymentMessageType.CREATE_ORDER:
      purchase.transactionId = textOf(data?.transactionId);
      if (!data) return;
      purchase.pageOrders = [...(purchase.pageOrders ?? []), data];
      return nameOrder(checkout, data);

    case PaymentMessageType.SUCCESS:
      return acknowledgePaymentCapture(checkout, data, method);

    case PaymentMessageType.FAILURE:
      sendTransactionStatusEvent(purchase, method, 'FAILURE_razorpay', {
        orderDetails,
        errorMeta: data,
      });
      // Without an order there was nothing to pay.
      if (order) return acknowledgePaymentCapture(checkout, data, method, true);
      return settle({
        kind: 'failed',
        rechargeStatus: PAYMENT_FAILURE,
        errorDescription: textOf(data?.error_description),
      });

    case PaymentMessageType.WALLET_SUCCESS:
      if (!data) return;
      return settle({
        kind: 'paid',
        captureDetails: { status: textOf(data.status), message: textOf(data.rewardValue) },
      });

    case PaymentMessageType.WALLET_FAILURE:
      return settle({
        kind: 'failed',
        rechargeStatus: ACKNOWLEDGE_FAILURE,
        errorDescription: textOf(data?.error_description),
      });

    case PaymentMessageType.UPI_INTENT:
      return void upiIntentPaymentHandler(checkout, data ?? {});

    case PaymentMessageType.GOOGLE_PLAY:
      return checkout.payInStore(method, (purchase, nameOrder) =>
        purchaseCoin(purchase, nameOrder, { eventPayload: data ?? {} }),
      );

    case PaymentMessageType.TRY_LATER:
      return settle({
        kind: 'failed',
        rechargeStatus: TRY_LATER,
        errorDescription: translate('try_later'),
      });
  }
}

const nameOrder = (checkout: Checkout, orderDetails: OrderDetails) =>
  checkout.dispatch({
    type: 'name order',
    order: textOf(orderDetails.transactionId),
    orderDetails,
  });

/** With whom our server collects what was paid on each page. */
const collectedAt: Record<PageGateway, PaymentGateway> = {
  RZPAY: PaymentGateway.RZPAY,
  RZPCT: PaymentGateway.RZPAY,
};

/** Hands the page's result to our server, which collects the money. */
function acknowledgePaymentCapture(
  checkout: Checkout,
  data: PageData,
  method: PageGateway,
  hasFailed = false,
) {
  const purchase = checkout.getPurchase();
  // The gateway names the order that was paid, which needn't be the last one.
  const paid = purchase.pageOrders?.find(
    ({ orderId }) => orderId && orderId === data?.razorpay_order_id,
  );
  if (paid) nameOrder(checkout, paid);
  checkout.confirm(purchase, checkout.getState().currentOrder, {
    result: {
      gateway: purchase.isSubscription ? PaymentGateway.PAYTM_SUBSCRIPTION : collectedAt[method],
      saveCard: true,
      ...purchase.commonBodyData,
      ...resultOf(data),
    },
    method,
    failureText: 'Failed to capture razorpay payment for following params',
    collects: true,
    hasFailed,
  });
}

/** Our server has its own names for what the gateway signs. Any other result goes on as it is. */
function resultOf(data: PageData = {}) {
  if (!('razorpay_payment_id' in data)) return data;
  return {
    paymentId: data.razorpay_payment_id,
    gatewayOrderId: data.razorpay_order_id,
    signature: data.razorpay_signature,
  };
}
