import type { PaymentData } from '../app/componentData';
import { createCheckout } from './createCheckout';
import { findOpenOrder } from './openOrders';

/** For a page that waits for an order in doubt without a payment sheet. */
export function askAboutOrder(commonBodyData: PaymentData['commonBodyData']) {
  const order = findOpenOrder({ pack: null, commonBodyData });
  if (!order) return;
  const sheet = { nextPurchase: order.purchase, hasChoice: false, leave() {}, onPaid() {} };
  const close = createCheckout({ current: sheet }).open();
  // The question goes on.
  close();
}
