import { findPendingPlan, setMayBePaid } from '../pendingPayment';
import { orderData } from './order';

/**
 * Phones end our app to make room for a UPI app, and then nobody asks any more whether the plan was paid
 * there. Who came back without paying would wait for nothing.
 */
export async function askAboutPayment() {
  const subscriptionId = findPendingPlan();
  if (!subscriptionId) return;
  const { askAboutOrder } = await import('../../checkout/askAboutOrder');
  askAboutOrder(orderData(subscriptionId), setMayBePaid);
}
