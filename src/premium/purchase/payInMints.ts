import { statusOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Status } from '../constants';
import { setMayBePaid } from '../pendingPayment';
import { ZubiPremiumService } from '../service';
import type { MintPayment } from '../types';
import type { MintOutcome } from './purchaseState';

/** Pays a plan. It goes on without the screen: whoever waits for it must see who is still there. */
export async function payInMints(payment: MintPayment): Promise<MintOutcome> {
  setMayBePaid(payment.subscriptionId, true);
  const outcome = await send(payment);
  // Also news for who has left meanwhile and come back: by now the record tells of a success.
  setMayBePaid(payment.subscriptionId, outcome !== 'failed');
  return outcome;
}

async function send(payment: MintPayment): Promise<MintOutcome> {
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

/** The server answers with a word. */
function outcomeOfAnswer(answer: unknown): MintOutcome {
  if (typeof answer !== 'string' || !answer.trim()) return 'unknown';
  return answer.trim().toUpperCase() === Status.SUCCESS ? 'paid' : 'failed';
}
