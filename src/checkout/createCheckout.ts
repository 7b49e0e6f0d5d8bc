import { createStore } from 'zustand';
import { Toast } from '../app/host/Toast';
import { translate } from '../app/texts';
import { getUserId } from '../app/user/identity';
import { setMayBePaid } from '../premium/pendingPayment';
import type { Gateway } from '../recharge/paymentMethods';
import { Status } from '../ui/status/Status';
import { askAboutOrders } from './askAboutOrders';
import { sendTransactionStatusEvent } from './events';
import { findInHistory } from './findInHistory';
import { askNow, confirmOrder } from './gateways/confirmOrder';
import { inUpiApp } from './gateways/inUpiApp';
import type { Confirmation, Purchase } from './gateways/Purchase';
import type { PayInStore } from './gateways/storePurchase';
import {
  endOpenOrder,
  findNews,
  findOpenOrder,
  keepOpenOrder,
  useOpenOrderStore,
} from './openOrders';
import { openSheets, type SheetPayment, settleOrder } from './settleOrder';
import {
  type CheckoutAction,
  type CheckoutState,
  leftInDoubt,
  mayBegin,
  mayBePaid,
  type Outcome,
  reducer,
  showsPage,
  UNKNOWN,
  UNPAID,
} from './state';

/** The sheet around a payment. */
export interface Sheet {
  /** What is paid for, should the user begin now. */
  nextPurchase: Omit<Purchase, 'userId' | 'transactionId' | 'isPageRetry'>;
  /** Whoever gives up one way to pay may choose another. */
  hasChoice: boolean;
  leave: (state: CheckoutState) => void;
  onPaid: SheetPayment['onPaid'];
}

/** How long an app store may keep the user waiting, in milliseconds. It may never answer. */
const PATIENCE = 30_000;

/**
 * A sheet's payment. `startPayment` begins it, and the gateways tell how it goes: they end in `settle`,
 * or in `confirm` where our server has the last word. What that changes is up to the reducer. All of
 * it goes on without the sheet until it's known what has become of the money.
 */
export function createCheckout(sheet: { readonly current: Sheet }) {
  const { nextPurchase } = sheet.current;
  const left = findOpenOrder(nextPurchase);
  const isForOtherPack = left?.purchase.pack?.optionId !== nextPurchase.pack?.optionId;
  const store = createStore<CheckoutState>(() =>
    left ? leftInDoubt(left.id, isForOtherPack) : UNPAID,
  );
  const { getState } = store;
  const dispatch = (action: CheckoutAction) =>
    store.setState((state) => reducer(state, action), true);
  const payment: SheetPayment = {
    getState,
    dispatch,
    onPaid: (pack) => sheet.current.onPaid(pack),
  };

  let purchase: Purchase = { ...nextPurchase, userId: getUserId(), isPageRetry: false };
  /** Whoever sells a plan sells nothing else while its money may have moved. */
  const tellSeller = (isInDoubt: boolean) =>
    setMayBePaid(purchase.commonBodyData?.entityId, isInDoubt);
  store.subscribe((state) => tellSeller(mayBePaid(state) || inUpiApp.has(state.currentOrder)));
  let isOpen = false;
  const openedAt = Date.now();
  const closeListeners = new Set<() => void>();

  /** Until the new attempt has an order, analytics know it by the last one's. */
  function begin() {
    purchase = { ...purchase, ...sheet.current.nextPurchase, userId: getUserId() };
  }

  const settle = (paid: Purchase, order: string | undefined, outcome: Outcome) =>
    settleOrder(paid, order, outcome, payment);

  async function confirm(asked: Purchase, order: string | undefined, confirmation: Confirmation) {
    dispatch({ type: 'confirm', order });
    keepOpenOrder(asked, order, confirmation);
    return ask(asked, order, confirmation);
  }

  async function ask(
    asked: Purchase,
    order?: string,
    confirmation?: Confirmation,
    isRepeat?: boolean,
  ) {
    // Without an id nobody can ask, and one question at a time is enough.
    if (!order || askNow(order)) return settle(asked, order, UNKNOWN);
    if (!confirmation) return settle(asked, order, await findInHistory(asked, order));
    const hear = (outcome: Outcome) => settle(asked, order, outcome);
    return confirmOrder(asked, order, confirmation, hear, isRepeat);
  }

  /** Nothing else can begin meanwhile, so the store's answer is about the current order. */
  async function payInStore(gateway: Gateway, pay: PayInStore) {
    dispatch({ type: 'start', gateway, isInStore: true });
    const paid = purchase;
    const end = (outcome: Outcome) => settle(paid, getState().currentOrder, outcome);
    const patience = setTimeout(() => end(UNKNOWN), PATIENCE);
    const answer = await pay(paid, (order, orderDetails) => {
      // The order can take long, as on a locked phone. By now the user may be paying elsewhere.
      if (!isOpen || !getState().isInStore) throw new Error('Nobody waits for the store any more');
      dispatch({ type: 'name order', order, orderDetails });
      keepOpenOrder(paid, order);
    });
    clearTimeout(patience);
    if (answer.kind !== 'cancelled') return end(answer);
    endOpenOrder(paid, getState().currentOrder);
    cancel(gateway);
  }

  function cancel(gateway: Gateway) {
    sendTransactionStatusEvent(purchase, gateway, Status.CLOSED);
    // The store may say so when the sheet has given up on it, or has closed.
    tellSeller(false);
    if (!isOpen) return;
    Toast?.show(translate('userCancelMessage'), Toast.SHORT);
    if (sheet.current.hasChoice) return dispatch({ type: 'reset' });
    // A second cancel would leave the screen below, too.
    isOpen = false;
    sheet.current.leave(getState());
  }

  /** An earlier order was paid, and the buyer, who is paying for no other here, needn't pay again. */
  function hearNews() {
    const state = getState();
    const earlier = findNews(sheet.current.nextPurchase, openedAt);
    const mayHear = mayBegin(state) || (showsPage(state) && !state.currentOrder);
    if (!earlier?.news || !mayHear) return;
    // First, as each change that follows leads here again.
    endOpenOrder(earlier.purchase, earlier.id);
    dispatch({ type: 'reset' });
    settle(earlier.purchase, earlier.id, earlier.news);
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
    handleUserCancel(gateway: Gateway) {
      if (showsPage(getState()) && isOpen) cancel(gateway);
    },
    onClose(listener: () => void) {
      if (isOpen) closeListeners.add(listener);
      else listener();
    },
    /** Runs as the sheet's effect. */
    open() {
      isOpen = true;
      openSheets.add(payment);
      if (left) ask(left.purchase, left.id, left.confirmation, true);
      const stops = [
        useOpenOrderStore.subscribe(hearNews),
        store.subscribe(hearNews),
        // Its order may have been paid in a UPI app since anybody asked.
        store.subscribe((state, before) => {
          if (showsPage(before) && mayBegin(state)) askAboutOrders();
        }),
      ];
      hearNews();
      return () => {
        for (const stop of stops) stop();
        isOpen = false;
        openSheets.delete(payment);
        if (showsPage(getState())) askAboutOrders();
        for (const listener of closeListeners) listener();
        closeListeners.clear();
      };
    },
  };
}

export type Checkout = ReturnType<typeof createCheckout>;
