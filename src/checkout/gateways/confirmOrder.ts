import { statusOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { onReturnToApp } from '../../app/host/onReturnToApp';
import { Status } from '../../ui/status/Status';
import { PaymentGatewayStatus } from '../enums';
import { type PaymentContext, sendTransactionStatusEvent } from '../events';
import { findInHistory } from '../findInHistory';
import { confirmationOf, mayCollect } from '../openOrders';
import { PaymentsService } from '../service';
import { type Outcome, UNKNOWN } from '../state';
import type { CaptureDetails } from '../types';
import { type Confirmation, isStillTheirs, type Purchase } from './Purchase';

const { PAYMENT_FAILURE, ACKNOWLEDGE_GATEWAY_FAILURE } = PaymentGatewayStatus;

/** Seconds between the questions about an order. After the last one only a return to the app asks. */
const PAUSES = [2, 5, 15, 45];

/** What the server says of an order, or the status with which it says nothing. */
interface Reply {
  captureDetails?: CaptureDetails;
  httpStatus?: number;
}

/** The orders that somebody asks about until the server can tell, each with the way to ask at once. */
const followed = new Map<string, () => void>();

/** Asks, unless an answer is awaited already. False when nobody follows this order. */
export function askNow(order: string): boolean {
  followed.get(order)?.();
  return followed.has(order);
}

/**
 * Has our server confirm that an order was paid; until then a card payment isn't even collected. So
 * this goes on until the server can tell, also when the payment sheet has closed meanwhile. A repeat
 * goes on with what an earlier run has begun.
 */
export async function confirmOrder(
  purchase: Purchase,
  order: string,
  confirmation: Confirmation,
  hear: (outcome: Outcome) => void,
  isRepeat = false,
): Promise<void> {
  followed.set(order, () => {});
  const outcome = await follow(purchase, order, confirmation, hear, isRepeat);
  followed.delete(order);
  hear(outcome);
}

async function follow(
  purchase: Purchase,
  order: string,
  first: Confirmation,
  hear: (outcome: Outcome) => void,
  isRepeat = false,
): Promise<Outcome> {
  let confirmation = first;
  const newest = () => confirmationOf(purchase, order) ?? confirmation;
  for (let time = isRepeat ? 1 : 0; ; time++) {
    if (newest() !== confirmation) {
      confirmation = newest();
      time = 0;
    }
    let hasReturned = false;
    const stopListening = onReturnToApp(() => {
      hasReturned = true;
    });
    const reply = isStillTheirs(purchase) && (await ask(purchase, order, confirmation.result));
    stopListening();
    // Whoever has logged in meanwhile hears nothing. The buyer may come back.
    if (reply && isStillTheirs(purchase)) {
      const outcome = judge(reply, confirmation, time === 0);
      if (time === 0 || outcome.kind === 'paid') {
        tell({ ...purchase, transactionId: order }, confirmation, reply);
      }
      // It wasn't about the card with which the buyer has paid the same order meanwhile.
      if (outcome.kind !== 'paid' && newest() !== confirmation) continue;
      // In a UPI app the buyer may have paid while this answer was on its way.
      if (outcome.kind === 'failed' && hasReturned && !confirmation.collects) continue;
      if (outcome.kind !== 'unknown') return outcome;
      // Maybe because the earlier run has had its answer on the way.
      if (isRepeat && isRefusal(reply.httpStatus)) {
        const found = await findInHistory(purchase, order);
        if (found.kind === 'paid') return found;
      }
    }
    hear(UNKNOWN);
    await nextOccasion(order, PAUSES[time]);
    // The buyer may have paid again since, and once is enough.
    if (confirmation.collects && !mayCollect(purchase, order)) return UNKNOWN;
  }
}

async function ask(purchase: Purchase, order: string, result: object): Promise<Reply> {
  try {
    if (purchase.isSubscription) {
      const { data } = await PaymentsService.captureSubscription(result, order);
      return { captureDetails: { status: data.order?.status, message: 'Success' } };
    }
    const { status, message } = (await PaymentsService.captureOrderV2(result, order)).data;
    return { captureDetails: { status, message } };
  } catch (error) {
    return { httpStatus: statusOf(error) };
  }
}

/** Such an answer is about the request alone: the login has run out, or it was late, or one too many. */
const SAYS_NOTHING = [401, 408, 425, 429];

const isRefusal = (status = 0) => status >= 400 && status < 500 && !SAYS_NOTHING.includes(status);

function judge(
  { captureDetails, httpStatus }: Reply,
  { collects, hasFailed }: Confirmation,
  isFirst: boolean,
): Outcome {
  if (captureDetails?.status === Status.SUCCESS) return { kind: 'paid', captureDetails };
  if (captureDetails?.status === Status.FAILURE) {
    return { kind: 'failed', rechargeStatus: ACKNOWLEDGE_GATEWAY_FAILURE };
  }
  // A refused repeat may only mean that an earlier question has done its work.
  const isFailure = hasFailed ? !captureDetails : collects && isFirst && isRefusal(httpStatus);
  return isFailure ? { kind: 'failed', rechargeStatus: PAYMENT_FAILURE } : UNKNOWN;
}

function tell(
  context: PaymentContext,
  { method, failureText }: Confirmation,
  { captureDetails, httpStatus }: Reply,
) {
  const send = (status: string) => sendTransactionStatusEvent(context, method, status);

  if (captureDetails?.status === Status.SUCCESS) return send(Status.SUCCESS);
  if (captureDetails?.status === Status.FAILURE) return;
  if (captureDetails) send('FAILURE_aknowlegement_status');
  // No word of the server's or the bank's: they quote signatures and payment links.
  ErrorHandler.reportStringError(
    `${failureText} ${JSON.stringify({ transactionId: context.transactionId })}`,
    `status=${captureDetails?.status ?? httpStatus ?? 'none'}`,
  );
  send('FAILURE_aknowlegement_api');
}

/**
 * The next time to ask: after a while, or as soon as the user comes back to the app, or to the order.
 */
function nextOccasion(order: string, seconds?: number) {
  return new Promise<void>((resolve) => {
    function come() {
      clearTimeout(timer);
      stopListening();
      resolve();
    }
    const timer = seconds && setTimeout(come, seconds * 1000);
    const stopListening = onReturnToApp(come);
    followed.set(order, come);
  });
}
