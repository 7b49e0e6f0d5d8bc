import type { Gateway } from '../recharge/paymentMethods';
import { PaymentGatewayStatus } from './enums';
import { isPage } from './gateways/pages';
import type { CaptureDetails, OrderDetails } from './types';

const {
  UNINITIATED,
  INITIATED,
  PROCESSING,
  PAYMENT_FAILURE,
  ACKNOWLEDGE_PROCESSING,
  ACKNOWLEDGE_SUCCESS,
  ACKNOWLEDGE_FAILURE,
  ACKNOWLEDGE_GATEWAY_FAILURE,
  ACKNOWLEDGE_REJECT,
  TRY_LATER,
} = PaymentGatewayStatus;

export interface CheckoutState {
  rechargeStatus: PaymentGatewayStatus;
  /** How the user has chosen to pay. */
  selectedPayment?: Gateway;
  /** The order that was named last. What others come to changes nothing, unless they were paid. */
  currentOrder?: string;
  orderDetails?: OrderDetails;
  captureDetails?: CaptureDetails;
  errorDescription?: string;
  /** The app store has the word. */
  isInStore: boolean;
  /**
   * The money may have moved, and nobody can say so yet. The user may leave, but isn't offered
   * another payment.
   */
  isUnsettled: boolean;
  /** The user wanted to buy another pack of coins, and has found this payment in its way. */
  isForOtherPack?: boolean;
}

/** How a payment has ended, as far as anybody knows. */
export type Outcome =
  | { kind: 'paid'; captureDetails?: CaptureDetails }
  | {
      kind: 'failed';
      rechargeStatus:
        | typeof PAYMENT_FAILURE
        | typeof ACKNOWLEDGE_FAILURE
        | typeof ACKNOWLEDGE_GATEWAY_FAILURE
        | typeof ACKNOWLEDGE_REJECT
        | typeof TRY_LATER;
      errorDescription?: string;
    }
  | { kind: 'unknown' };

export const UNKNOWN: Outcome = { kind: 'unknown' };

export type CheckoutAction =
  | { type: 'start'; gateway: Gateway; isInStore: boolean }
  /** The page, a UPI app or the app store goes on with this order. */
  | { type: 'name order'; order?: string; orderDetails?: OrderDetails }
  /** The user is in a UPI app, and nobody may ever tell of the way back. */
  | { type: 'go away'; order?: string }
  /** The page or the UPI app is done, and our server has to confirm. */
  | { type: 'confirm'; order?: string }
  | { type: 'settle'; order?: string; outcome: Outcome }
  | { type: 'reset' };

export const UNPAID: CheckoutState = {
  rechargeStatus: UNINITIATED,
  isInStore: false,
  isUnsettled: false,
};

/** How a payment stands to which the user has come back. They can leave, or wait for the news. */
export const leftInDoubt = (order?: string, isForOtherPack = false): CheckoutState => ({
  ...UNPAID,
  isForOtherPack,
  rechargeStatus: ACKNOWLEDGE_PROCESSING,
  currentOrder: order,
  orderDetails: { transactionId: order },
  isUnsettled: true,
});

/** Between the start of a payment and its end. Neither a tap nor a turned phone may close it. */
export const isRunning = ({ rechargeStatus }: CheckoutState) =>
  [INITIATED, PROCESSING, ACKNOWLEDGE_PROCESSING].includes(rechargeStatus);

export const isPaid = ({ rechargeStatus }: CheckoutState) => rechargeStatus === ACKNOWLEDGE_SUCCESS;

/** After a success, or while the money may have moved, a second payment would be one too many. */
export const mayBegin = (state: CheckoutState) => !isRunning(state) && !isPaid(state);

/** While the app store or our server has the word, the user has to wait for it. */
export const mustStay = (state: CheckoutState) =>
  isRunning(state) &&
  !state.isUnsettled &&
  (state.isInStore || state.rechargeStatus === ACKNOWLEDGE_PROCESSING);

/** The money has moved, or may have. Whoever has only looked at the checkout page hasn't paid. */
export const mayBePaid = ({ rechargeStatus, isInStore }: CheckoutState) =>
  isInStore ||
  [ACKNOWLEDGE_PROCESSING, ACKNOWLEDGE_SUCCESS, ACKNOWLEDGE_FAILURE].includes(rechargeStatus);

/** The checkout page lies over the sheet. */
export const showsPage = ({ rechargeStatus, isInStore, selectedPayment }: CheckoutState) =>
  rechargeStatus === PROCESSING && !isInStore && isPage(selectedPayment);

export function reducer(state: CheckoutState, action: CheckoutAction): CheckoutState {
  switch (action.type) {
    case 'start': {
      const { gateway: selectedPayment, isInStore } = action;
      const rechargeStatus = isInStore ? INITIATED : PROCESSING;
      const orderDetails = isInStore ? undefined : {};
      return { ...UNPAID, rechargeStatus, selectedPayment, isInStore, orderDetails };
    }
    case 'name order': {
      const { order: currentOrder, orderDetails = state.orderDetails } = action;
      return { ...state, rechargeStatus: PROCESSING, currentOrder, orderDetails };
    }
    case 'go away':
      if (state.rechargeStatus !== PROCESSING || action.order !== state.currentOrder) return state;
      return { ...state, rechargeStatus: ACKNOWLEDGE_PROCESSING, isUnsettled: true };
    case 'confirm':
      // An order that has failed or was given up may have been paid since, so here, too, nobody can
      // pay again before the answer.
      if (isPaid(state) || action.order !== state.currentOrder) return state;
      return { ...state, rechargeStatus: ACKNOWLEDGE_PROCESSING, isUnsettled: false };
    case 'settle':
      return counts(state, action) ? settled(state, action.outcome) : state;
    case 'reset':
      // The checkout page may yet say that its order was paid.
      return { ...UNPAID, currentOrder: state.currentOrder };
  }
}

/** A success is final, and the only news of an order that has ended or was given up. */
function counts(
  state: CheckoutState,
  { order, outcome }: Extract<CheckoutAction, { type: 'settle' }>,
): boolean {
  if (isRunning(state)) return order === state.currentOrder;
  return outcome.kind === 'paid' && mayBegin(state);
}

function settled(state: CheckoutState, outcome: Outcome): CheckoutState {
  const ended = { ...state, isInStore: false, isUnsettled: false };
  switch (outcome.kind) {
    case 'paid':
      return {
        ...ended,
        rechargeStatus: ACKNOWLEDGE_SUCCESS,
        captureDetails: outcome.captureDetails,
      };
    case 'failed': {
      // Whoever had gone back to the choice by then is led there again.
      if (!state.selectedPayment) return reducer(state, { type: 'reset' });
      const { rechargeStatus, errorDescription } = outcome;
      return { ...ended, rechargeStatus, errorDescription };
    }
    case 'unknown':
      return { ...ended, rechargeStatus: ACKNOWLEDGE_PROCESSING, isUnsettled: true };
  }
}
