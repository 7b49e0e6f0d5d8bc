import { PaymentGatewayStatus } from '../../checkout/enums';

const { ACKNOWLEDGE_SUCCESS, PAYMENT_FAILURE } = PaymentGatewayStatus;

/** How far the user has come with buying a plan. */
export type PurchaseStep =
  | { kind: 'resting' }
  /** "Choose payment" is open. */
  | { kind: 'choosing' }
  /** Our server is asked for the id of what is bought. Whoever closes the sheet meanwhile buys nothing. */
  | { kind: 'asking'; isInSheet: boolean }
  | { kind: 'paying in mints' }
  | { kind: 'at the payment screen' }
  /** Told until the user goes on. What nobody knows the end of isn't a result: see `pendingPayment.ts`. */
  | { kind: 'result'; status: typeof ACKNOWLEDGE_SUCCESS | typeof PAYMENT_FAILURE };

export type PurchaseEvent =
  | { type: 'choose' }
  | { type: 'ask' }
  | { type: 'get no id' }
  | { type: 'pay in mints' }
  | { type: 'open the payment screen' }
  | { type: 'close the sheet' }
  | { type: 'leave the payment screen' }
  | { type: 'hear of the mints'; outcome: MintOutcome }
  | { type: 'go on' };

export type MintOutcome = 'paid' | 'failed' | 'unknown';

export const RESTING: PurchaseStep = { kind: 'resting' };
const CHOOSING: PurchaseStep = { kind: 'choosing' };

/** Two purchases can't run at once. */
export const isBusy = ({ kind }: PurchaseStep) => kind !== 'resting' && kind !== 'choosing';

export const hasOpenSheet = (step: PurchaseStep) =>
  step.kind === 'choosing' ||
  step.kind === 'paying in mints' ||
  (step.kind === 'asking' && step.isInSheet);

/** What isn't possible at a step changes nothing. */
export function nextStep(step: PurchaseStep, event: PurchaseEvent): PurchaseStep {
  const isAsking = step.kind === 'asking';
  const isInSheet = step.kind === 'choosing' || (isAsking && step.isInSheet);
  switch (event.type) {
    case 'choose':
      return step.kind === 'resting' ? CHOOSING : step;
    case 'ask':
      return isBusy(step) ? step : { kind: 'asking', isInSheet };
    case 'get no id':
      if (!isAsking) return step;
      return isInSheet ? CHOOSING : RESTING;
    case 'pay in mints':
      return isAsking && isInSheet ? { kind: 'paying in mints' } : step;
    case 'open the payment screen':
      return isAsking ? { kind: 'at the payment screen' } : step;
    case 'close the sheet':
      return isAsking || step.kind === 'choosing' ? RESTING : step;
    case 'leave the payment screen':
      return step.kind === 'at the payment screen' ? RESTING : step;
    case 'hear of the mints':
      return step.kind === 'paying in mints' ? resultOf(event.outcome) : step;
    case 'go on':
      return step.kind === 'result' ? RESTING : step;
  }
}

function resultOf(outcome: MintOutcome): PurchaseStep {
  switch (outcome) {
    case 'paid':
      return { kind: 'result', status: ACKNOWLEDGE_SUCCESS };
    case 'failed':
      return { kind: 'result', status: PAYMENT_FAILURE };
    case 'unknown':
      return RESTING;
  }
}
