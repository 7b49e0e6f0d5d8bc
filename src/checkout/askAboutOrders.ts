import { setMayBePaid } from '../premium/pendingPayment';
import { askNow, confirmOrder } from './gateways/confirmOrder';
import { inUpiApp } from './gateways/inUpiApp';
import { findOpenOrder, holdOpenOrder, ordersToAskAbout } from './openOrders';
import { settleOrder, waitInSheets } from './settleOrder';

/**
 * Asks about all orders that the user has left in doubt, without a payment sheet. Phones end our app to
 * make room for a UPI app, and our server hears of a payment there only if somebody asks.
 */
export function askAboutOrders() {
  for (const { id = '', purchase, confirmation } of ordersToAskAbout()) {
    if (!confirmation || inUpiApp.has(id)) continue;
    waitInSheets(id);
    if (askNow(id)) continue;
    holdOpenOrder(purchase, id);
    // No sheet may be there to tell it whoever sells plans.
    const plan = purchase.commonBodyData?.entityId;
    const doubt = findOpenOrder(purchase);
    if (doubt) setMayBePaid(plan, true, doubt.since);
    confirmOrder(
      purchase,
      id,
      confirmation,
      (outcome) => {
        settleOrder(purchase, id, outcome);
        // Another order for the same one may be in doubt.
        if (outcome.kind === 'failed' && !findOpenOrder(purchase)) setMayBePaid(plan, false);
      },
      true,
    );
  }
}
