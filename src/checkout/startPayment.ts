/*
 * Starts a payment on the checkout page or in an app store. Once the state allows it, a page
 * gateway only changes the state, while a store gateway runs its function from payIn.
 */
import type { Gateway } from '../recharge/paymentMethods';
import type { Checkout } from './createCheckout';
import { sendGiapSelectionEvent } from './events';
import { createApplePayOrder } from './gateways/appStore';
import { purchaseCoin } from './gateways/googlePlay';
import { isPage, type PageGateway, type StoreGateway } from './gateways/pages';
import { NOT_PAID } from './gateways/storePurchase';
import { mayBegin } from './state';

const payIn: Record<StoreGateway, typeof createApplePayOrder> = {
  GPLAY: purchaseCoin,
  APPST: createApplePayOrder,
};

/** Begins to pay, unless a payment runs, may have moved money, or has succeeded. */
export function startPayment(checkout: Checkout, gateway: Gateway, isRetry = false) {
  // PAYMENT_FAILURE passes, so a retry can begin; PROCESSING and ACKNOWLEDGE_SUCCESS end here.
  if (!mayBegin(checkout.getState())) return;
  checkout.begin();
  if (isPage(gateway)) return openPage(checkout, gateway, isRetry);
  checkout.payInStore(gateway, (purchase, nameOrder) =>
    payIn[gateway](purchase, nameOrder, { isRetry }),
  );
}

/** The checkout page makes the order itself. */
function openPage(checkout: Checkout, gateway: PageGateway, isRetry: boolean) {
  const purchase = checkout.getPurchase();
  // Has to precede the settling below: the reducer takes a failure only from a running payment
  // with the same order, and this start leaves currentOrder undefined.
  checkout.dispatch({ type: 'start', gateway, isInStore: false });
  if (!purchase.pack) return checkout.settle(purchase, undefined, NOT_PAID);
  sendGiapSelectionEvent(purchase, 'RZPCT');
  purchase.isPageRetry ||= isRetry;
}
