import { createStore, type StoreApi } from 'zustand';
import { isAndroid } from '../app/constants';
import { Toast } from '../app/host/Toast';
import type { GatewayCode, RechargeOption } from '../app/rechargeOption';
import { translate } from '../app/texts';
import { getUserId } from '../app/user/identity';
import { useVgStore } from '../gifting/store';
import { Status } from '../recharge/enums';
import { sendTransactionStatusEvent } from './events';
import { type Confirmation, confirmOrder, isInDoubt } from './gateways/confirmOrder';
import type { Purchase } from './gateways/Purchase';
import type { PayInStore } from './gateways/storePurchase';
import {
  type CheckoutAction,
  type CheckoutState,
  isRunning,
  type Outcome,
  reducer,
  showsPage,
  UNKNOWN,
  UNPAID,
} from './state';

/** The sheet around a payment. */
export interface Sheet {
  /** What a payment would be for that began now. */
  wish: Omit<Purchase, 'userId' | 'transactionId' | 'isPageRetry'>;
  /** Whoever gives up one way to pay may choose another. */
  hasChoice: boolean;
  leave: (state: CheckoutState) => void;
  /** Coins have come in, and nobody is paying for others. */
  onPaid: (pack: RechargeOption | null) => void;
}

/** How long an app store may keep the user waiting, in milliseconds. It may never answer. */
const PATIENCE = 30_000;

/** The payments of all open sheets. Who has left one in doubt may be paying in another. */
const openPayments = new Set<StoreApi<CheckoutState>>();

/** A sheet's payment. It goes on without the sheet until it's known what has become of the money. */
export function createCheckout(sheet: { readonly current: Sheet }) {
  const store = createStore<CheckoutState>(() => UNPAID);
  const { getState } = store;
  const dispatch = (action: CheckoutAction) =>
    store.setState((state) => reducer(state, action), true);

  let purchase: Purchase = { ...sheet.current.wish, userId: getUserId(), isPageRetry: false };
  let isOpen = false;
  const closeListeners = new Set<() => void>();

  /** Whatever is left over from the attempt before is what analytics know this one by at first. */
  function begin() {
    purchase = { ...purchase, ...sheet.current.wish, userId: getUserId() };
  }

  function settle(paid: Purchase, order: string | undefined, outcome: Outcome) {
    dispatch({ type: 'settle', order, outcome });
    if (outcome.kind !== 'paid') return;
    // The store reports its own failures.
    useVgStore
      .getState()
      .getInflowBalance()
      .catch(() => {});
    if (![...openPayments].some((payment) => isRunning(payment.getState()))) {
      sheet.current.onPaid(paid.pack);
    }
  }

  async function confirm(asked: Purchase, order: string | undefined, confirmation: Confirmation) {
    if (!order) return settle(asked, order, UNKNOWN);
    if (isInDoubt(order)) return;
    dispatch({ type: 'confirm', order });
    return confirmOrder(asked, order, confirmation, (outcome) => settle(asked, order, outcome));
  }

  /** Nothing else can begin meanwhile, so the store's answer is about the current order. */
  async function payInStore(gateway: GatewayCode, pay: PayInStore) {
    dispatch({ type: 'start', gateway, isInStore: true });
    const paid = purchase;
    const end = (outcome: Outcome) => settle(paid, getState().currentOrder, outcome);
    const patience = setTimeout(() => end(UNKNOWN), PATIENCE);
    const answer = await pay(paid, (order, orderDetails) =>
      dispatch({ type: 'name order', order, orderDetails }),
    );
    clearTimeout(patience);
    if (answer.kind === 'cancelled') cancel(isAndroid ? 'GPLAY' : 'APPST');
    else end(answer);
  }

  function cancel(gateway: GatewayCode) {
    sendTransactionStatusEvent(purchase, gateway, Status.CLOSED);
    if (!isOpen) return;
    Toast?.show(translate('userCancelMessage'), Toast.SHORT);
    if (sheet.current.hasChoice) return dispatch({ type: 'reset' });
    // A second cancel would leave the screen below, too.
    isOpen = false;
    sheet.current.leave(getState());
  }

  return {
    store,
    dispatch,
    getState,
    getPurchase: () => purchase,
    begin,
    settle,
    confirm,
    payInStore,
    handleUserCancel(gateway: GatewayCode) {
      if (showsPage(getState()) && isOpen) cancel(gateway);
    },
    onClose(listener: () => void) {
      if (isOpen) closeListeners.add(listener);
      else listener();
    },
    /** Runs as the sheet's effect. */
    open() {
      isOpen = true;
      openPayments.add(store);
      return () => {
        isOpen = false;
        openPayments.delete(store);
        for (const listener of closeListeners) listener();
        closeListeners.clear();
      };
    },
  };
}

export type Checkout = ReturnType<typeof createCheckout>;
