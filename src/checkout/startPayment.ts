import type { GatewayCode } from '../app/rechargeOption';
import type { Checkout } from './createCheckout';
import { sendGiapSelectionEvent } from './events';
import { createApplePayOrder } from './gateways/appStore';
import { purchaseCoin } from './gateways/googlePlay';
import { NOT_PAID } from './gateways/storePurchase';
import { mayBegin } from './state';

/** Begins to pay, unless a payment runs, may have moved money, or has succeeded. */
export function startPayment(checkout: Checkout, gateway: GatewayCode, isRetry = false) {
  if (!mayBegin(checkout.getState())) return;
  checkout.begin();
  switch (gateway) {
    case 'GPLAY':
      checkout.payInStore(gateway, (purchase, nameOrder) =>
        purchaseCoin(purchase, nameOrder, { isRetry }),
      );
      break;
    case 'APPST':
      checkout.payInStore(gateway, (purchase, nameOrder) =>
        createApplePayOrder(purchase, nameOrder, { isRetry }),
      );
      break;
    case 'RZPAY':
    case 'RZPCT':
      createOrder(checkout, gateway, isRetry);
  }
}

/** Opens the checkout page, which makes the order itself. */
function createOrder(checkout: Checkout, gateway: GatewayCode, isRetry: boolean) {
  const purchase = checkout.getPurchase();
  checkout.dispatch({ type: 'start', gateway, isInStore: false });
  if (!purchase.pack) return checkout.settle(purchase, undefined, NOT_PAID);
  sendGiapSelectionEvent(purchase, 'RZPCT');
  purchase.isPageRetry ||= isRetry;
}
