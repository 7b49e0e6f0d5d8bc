import { nextStep, type PurchaseEvent, type PurchaseStep, RESTING } from './purchaseState';

type EventName = PurchaseEvent['type'] | 'paid' | 'failed' | 'unknown';

const eventOf = (name: EventName): PurchaseEvent =>
  name === 'paid' || name === 'failed' || name === 'unknown'
    ? { type: 'hear of the mints', outcome: name }
    : ({ type: name } as PurchaseEvent);

function walk(...events: EventName[]): string {
  const step = events.reduce<PurchaseStep>(
    (step, event) => nextStep(step, eventOf(event)),
    RESTING,
  );
  return step.kind === 'result' ? step.status : step.kind;
}

test.each<[EventName[], string]>([
  [['ask', 'open the payment screen'], 'at the payment screen'],
  [['ask', 'open the payment screen', 'leave the payment screen'], 'resting'],
  // No sheet stands below the payment, where it could sell the same again.
  [['choose', 'ask', 'open the payment screen', 'leave the payment screen'], 'resting'],
  [['choose', 'ask', 'pay in mints', 'paid'], 'ACKNOWLEDGE_SUCCESS'],
  [['choose', 'ask', 'pay in mints', 'failed'], 'PAYMENT_FAILURE'],
  [['choose', 'ask', 'pay in mints', 'paid', 'go on'], 'resting'],

  // Where there is no id the user is back where they have asked.
  [['ask', 'get no id'], 'resting'],
  [['choose', 'ask', 'get no id'], 'choosing'],

  // Whoever has closed the sheet has bought nothing, whatever comes in.
  [['choose', 'ask', 'close the sheet', 'pay in mints'], 'resting'],
  [['choose', 'ask', 'close the sheet', 'open the payment screen'], 'resting'],
  // An earlier payment was told meanwhile.
  [['ask', 'close the sheet', 'open the payment screen'], 'resting'],

  // Nothing else begins, and nothing closes, before the answer.
  [['choose', 'ask', 'pay in mints', 'close the sheet'], 'paying in mints'],
  [['choose', 'ask', 'pay in mints', 'ask'], 'paying in mints'],
  [['choose', 'ask', 'pay in mints', 'paid', 'ask'], 'ACKNOWLEDGE_SUCCESS'],
  [['ask', 'open the payment screen', 'ask'], 'at the payment screen'],
  [['ask', 'open the payment screen', 'choose'], 'at the payment screen'],

  // Mints go only where the sheet has asked for them.
  [['ask', 'pay in mints'], 'asking'],
])('%j ends at %s', (events, end) => expect(walk(...events)).toBe(end));
