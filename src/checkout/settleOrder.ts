import { DeviceEventEmitter } from 'react-native';
import { PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT } from '../app/host/hostEvents';
import type { RechargeOption } from '../app/rechargeOption';
import { countCoins } from '../gifting/data/countCoins';
import { setPaid } from '../premium/pendingPayment';
import { PaymentGatewayStatus } from './enums';
import type { Purchase } from './gateways/Purchase';
import { endOpenOrder, freeOpenOrder, keepNews } from './openOrders';
import {
  type CheckoutAction,
  type CheckoutState,
  isPaid,
  isRunning,
  mayBegin,
  type Outcome,
  showsPage,
} from './state';

/** The payment of a sheet, as far as news of orders concern it. */
export interface SheetPayment {
  getState: () => CheckoutState;
  dispatch: (action: CheckoutAction) => void;
  /** The pack is paid for, and nobody is paying for another. */
  onPaid: (pack: RechargeOption | null) => void;
}

/** The payments of all open sheets. Who has left one may be paying in another, or have come back. */
export const openSheets = new Set<SheetPayment>();

/** An order is asked about again. Whoever has read there that it has failed could pay it twice. */
export function waitInSheets(order: string) {
  for (const { getState, dispatch } of openSheets) {
    // A checkout page stays as it is.
    if (mayBegin(getState())) dispatch({ type: 'confirm', order });
  }
}

/** Tells what has become of an order to whoever waits for it, besides the one who has asked. */
export function settleOrder(
  paid: Purchase,
  order: string | undefined,
  outcome: Outcome,
  asker?: SheetPayment,
) {
  if (isUnpaid(outcome)) freeOpenOrder(paid, order);
  const concerned = new Set(asker && [asker]);
  for (const payment of openSheets) {
    const state = payment.getState();
    // On a checkout page the buyer may be typing a card's number, for another attempt at the order.
    const isOutdated = outcome.kind !== 'paid' && showsPage(state);
    if (order && state.currentOrder === order && !isOutdated) concerned.add(payment);
  }
  for (const { dispatch } of concerned) dispatch({ type: 'settle', order, outcome });

  if (outcome.kind !== 'paid') return;
  // A sheet in which they are paying for another order by now tells them nothing of this one.
  const isTold = [...concerned].some(
    (payment) => openSheets.has(payment) && isPaid(payment.getState()),
  );
  if (isTold) endOpenOrder(paid, order);
  else keepNews(paid, order, outcome);
  setPaid(paid.commonBodyData?.entityId);
  countCoins();
  if ([...openSheets].some(({ getState }) => isRunning(getState()))) return;
  DeviceEventEmitter.emit(PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT);
  for (const { onPaid } of concerned) onPaid(paid.pack);
}

/** The app store may have the money although the host couldn't tell our server of it. */
const isUnpaid = (outcome: Outcome) =>
  outcome.kind === 'failed' && outcome.rechargeStatus !== PaymentGatewayStatus.ACKNOWLEDGE_FAILURE;
