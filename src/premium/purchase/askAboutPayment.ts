import { setMayBePaid } from '../pendingPayment';

/** Whoever comes back to a payment in doubt wants to know now. */
export async function askAboutPayment() {
  const { askAboutOrders } = await import('../../checkout/askAboutOrders');
  askAboutOrders(setMayBePaid);
}
