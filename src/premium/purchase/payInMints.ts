import { statusOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { getUserId } from '../../app/user/identity';
import { Status } from '../constants';
import { ZubiPremiumService } from '../service';
import type { MintPayment } from '../types';
import { setMayBePaid } from './pendingPayment';
import type { MintOutcome } from './purchaseState';

let running: { payer: string; end: Promise<unknown> } | undefined;

/** Whether this user's mints are on their way, from whatever screen. */
export const areMintsMoving = () => running?.payer === getUserId();

/** Until then neither the record nor the balance tells the truth. */
export async function mintsAtRest() {
  if (areMintsMoving()) await running?.end;
}

/** Pays a plan. It goes on without the screen: whoever waits for it must see who is still there. */
export function payInMints(payment: MintPayment): Promise<MintOutcome> {
  const payer = getUserId();
  const own = { payer, end: send(payment, payer) };
  running = own;
  return own.end.finally(() => {
    if (running === own) running = undefined;
  });
}

async function send(payment: MintPayment, payer: string): Promise<MintOutcome> {
  setMayBePaid(true);
  const outcome = await ask(payment);
  if (outcome === 'failed') setMayBePaid(false, payer);
  return outcome;
}

async function ask(payment: MintPayment): Promise<MintOutcome> {
  try {
    const answer = await ZubiPremiumService.postDeductZodaApi(payment);
    const outcome = outcomeOfAnswer(answer);
    if (outcome === 'unknown') ErrorHandler.reportStringError('zoda api error: no word');
    return outcome;
  } catch (error) {
    ErrorHandler.reportStringError('zoda api error:', error);
    const status = statusOf(error) ?? 0;
    return status >= 400 && status < 500 ? 'failed' : 'unknown';
  }
}

/** The server answers with a word. A page in its place comes from somebody in between. */
export function outcomeOfAnswer(answer: unknown): MintOutcome {
  if (typeof answer !== 'string' || !answer.trim() || answer.includes('<')) return 'unknown';
  return answer.trim().toUpperCase() === Status.SUCCESS ? 'paid' : 'failed';
}
