/*
 * Ties one checkout to React. The checkout is built on the first render and kept; its store state
 * is spread into the result beside the operations that act on it. The sheet around it is gathered
 * anew on each render and reaches the checkout through a holder of the latest value, so a payment
 * that runs for a while can still see the current pack, room and referrer.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useLatest } from '../app/hooks/useLatest';
import { useLivestreamData } from '../app/hooks/useLivestreamData';
import { ZubiSpotPayment } from '../app/host/ZubiSpotPayment';
import { useReferrer } from '../app/router/referrer';
import { useBackHandler } from '../app/router/useBackHandler';
import { gamificationRechargeConfigDataAtom, selectedRechargeAtom } from '../recharge/values';
import { type Checkout, createCheckout, type Sheet } from './createCheckout';
import { getEventDataForRazorpayCustom } from './events';
import { onWebviewAction } from './gateways/pageResults';
import { transactionData } from './hostAnswer';
import type { Payment } from './Payment';
import { useHostPayment, useSelectedRecharge } from './paymentOpening';
import { startPayment } from './startPayment';
import { type CheckoutState, mayBegin } from './state';

export interface PaymentOptions {
  /** With a single one there is no choice to go back to. */
  numberOfPaymentOptions: number;
  flashSale?: boolean;
  isWelcomePack?: boolean;
  isGaipEnabled?: boolean;
  isSubscription?: boolean;
}

/** The payment of one payment sheet. */
export function usePayment(options: PaymentOptions): Payment {
  const sheet = useSheet(options);
  const latest = useLatest(sheet);
  // The initializer runs on the first render alone. Called plainly, it would make a new checkout,
  // with a new store, on each render.
  const [checkout] = useState(() => createCheckout(latest));
  const [operations] = useState(() => operationsOf(checkout));
  useEffect(() => checkout.open(), [checkout]);
  // The pack comes from this render's sheet, not from the store.
  return { ...useStore(checkout.store), selectedRecharge: sheet.nextPurchase.pack, ...operations };
}

const operationsOf = (
  checkout: Checkout,
): Omit<Payment, keyof CheckoutState | 'selectedRecharge'> => ({
  start: (gateway) => startPayment(checkout, gateway),
  handleRetry() {
    const { selectedPayment } = checkout.getState();
    // Goes through the gateway chosen last; before one was chosen, a retry does nothing.
    if (selectedPayment) startPayment(checkout, selectedPayment, true);
  },
  handleReset() {
    // Ignored without notice while the state forbids a new beginning, so a running payment keeps
    // its state.
    if (mayBegin(checkout.getState())) checkout.dispatch({ type: 'reset' });
  },
  handleUserCancel: checkout.handleUserCancel,
  onWebviewAction: (message, gateway) => onWebviewAction(checkout, message, gateway),
  getEventData: () => getEventDataForRazorpayCustom(checkout.getPurchase()),
});

/** What the payment has to know of the sheet around it. */
function useSheet({ numberOfPaymentOptions, ...options }: PaymentOptions): Sheet {
  const { entity, commonBodyData, redirectionMetaData } = useHostPayment();
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const pickPack = useSetAtom(selectedRechargeAtom);
  const isSpotPayment = entity === 'SPOT';

  return {
    nextPurchase: {
      ...options,
      commonBodyData,
      pack: useSelectedRecharge(),
      room: useLivestreamData(),
      referrer: useReferrer().referrer,
      bonuses: useAtomValue(gamificationRechargeConfigDataAtom),
    },
    hasChoice: numberOfPaymentOptions > 1 && !isSpotPayment,
    leave(state) {
      // The host is told how the payment stands before the page closes.
      if (isSpotPayment) {
        ZubiSpotPayment.paymentCallback(
          'PAYMENT_PAGE_PROGRESS',
          redirectionMetaData,
          transactionData(state),
        );
      }
      closeOrBack();
    },
    // The updater gets the pick of this moment: with 'a' paid, a picked 'a' is cleared and a
    // picked 'b' stays.
    onPaid(paid) {
      // By now another pack may be picked, or the same one from a newer list.
      pickPack((pick) => (pick?.optionId === paid?.optionId ? null : pick));
    },
  };
}
