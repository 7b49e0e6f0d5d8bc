import { ordersToAskAbout } from '../../checkout/openOrders';

/** What a UPI app took for an order reaches our server only if we ask. Mostly there is nothing to ask. */
export async function askAboutPayments() {
  if (!ordersToAskAbout().length) return;
  const { askAboutPayment } = await import('../../premium/purchase/askAboutPayment');
  await askAboutPayment();
}
