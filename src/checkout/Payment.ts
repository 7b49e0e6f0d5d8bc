import type { EventRecord } from '../app/analytics/buildRecord';
import type { RechargeOption } from '../app/rechargeOption';
import type { Gateway } from '../recharge/paymentMethods';
import type { PageGateway } from './gateways/pages';
import type { CheckoutState } from './state';
import type { CheckoutPageMessage } from './types';

/** One payment sheet's payment: how it stands, and what can be done with it. */
export interface Payment extends CheckoutState {
  /** What is being paid for. */
  selectedRecharge: RechargeOption | null;
  /** Begins to pay, unless a payment runs already or can't be told yet to have failed. */
  start: (gateway: Gateway) => void;
  /** The same way to pay once more. */
  handleRetry: () => void;
  /** Back to the choice of a way to pay. */
  handleReset: () => void;
  /** The user has left the checkout page, or the app store's. */
  handleUserCancel: (gateway: Gateway) => void;
  /** Obeys a message of the checkout page. */
  onWebviewAction: (message: CheckoutPageMessage, gateway: PageGateway) => void;
  /** An analytics record that the checkout page completes and sends. */
  getEventData: () => EventRecord;
}
