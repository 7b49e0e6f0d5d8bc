import { ordersToAskAbout } from './openOrders';

/**
 * What the user has paid in a UPI app reaches our server only if we ask. Mostly there is nothing to
 * ask, and nothing of the checkout is loaded for it.
 */
export async function askAboutPayments() {
  if (!ordersToAskAbout().length) return;
  const { askAboutOrders } = await import('./askAboutOrders');
  askAboutOrders();
}
