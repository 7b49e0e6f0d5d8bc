/*
 * Draws the payment sheet for a fixed payment state, with actions that do nothing, so a press
 * can't move the payment on. The exits still come from useExits, which serves both the back button
 * and a tap on the empty area.
 */
import { useBackHandler } from '../../src/app/router/useBackHandler';
import { useExits } from '../../src/checkout/exits';
import type { Payment } from '../../src/checkout/Payment';
import { type CheckoutState, UNPAID } from '../../src/checkout/state';
import { PaymentTransactionStatus } from '../../src/checkout/status/PaymentTransactionStatus';
import { BottomSheet } from '../../src/ui/BottomSheet';

const nothing = () => {};
const actions: Omit<Payment, keyof CheckoutState> = {
  selectedRecharge: null,
  start: nothing,
  handleRetry: nothing,
  handleReset: nothing,
  handleUserCancel: nothing,
  onWebviewAction: nothing,
  getEventData: () => ({}) as never,
};

/** For the gallery and unit tests: a payment sheet whose payment stands like this, and stays so. */
export function PaymentSheet(state: Partial<CheckoutState>) {
  // Callers name just the fields that differ from UNPAID, since the later spread wins.
  const payment = { ...UNPAID, ...actions, ...state };
  const { closesOnTap, leave, goBack } = useExits(payment);
  useBackHandler({ onBackPressed: goBack });
  return (
    <BottomSheet handleEmptyArea={closesOnTap && leave} containerStyle="bg-purpleGreedy">
      <PaymentTransactionStatus payment={payment} numberOfPaymentOptions={2} />
    </BottomSheet>
  );
}
