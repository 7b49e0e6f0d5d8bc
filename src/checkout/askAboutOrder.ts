import type { PaymentData } from '../app/componentData';
import { createCheckout, type Sheet } from './createCheckout';
import { findOpenOrder } from './openOrders';

/** For a page that waits for an order in doubt without a payment sheet. */
export function askAboutOrder(
  commonBodyData: PaymentData['commonBodyData'],
  tellSeller: Sheet['tellSeller'],
) {
  const order = findOpenOrder({ pack: null, commonBodyData });
  if (!order) return;
  const { purchase: nextPurchase } = order;
  const sheet = { nextPurchase, hasChoice: false, leave() {}, tellSeller, onPaid() {} };
  const close = createCheckout({ current: sheet }).open();
  // The question goes on.
  close();
}
