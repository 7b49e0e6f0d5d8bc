import { outcomeOf, statusOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Status } from '../constants';
import { setMayBePaid } from '../pendingPayment';
import { ZubiPremiumService } from '../service';
import type { MintPayment } from '../types';
import type { MintOutcome } from './purchaseState';

/**
 * Pays a plan with some of the user's mints. It goes on without the screen: whoever waits for it must
 * see who is still there.
 */
export async function payInMints(payment: MintPayment, mints: number): Promise<MintOutcome> {
  setMayBePaid(payment.subscriptionId, true);
  const outcome = await send(payment, mints);
  // Also news for who has left meanwhile and come back: by now the record tells of a success.
  setMayBePaid(payment.subscriptionId, outcome !== 'failed');
  return outcome;
}

async function send(payment: MintPayment, mints: number): Promise<MintOutcome> {
  try {
    const answer = await ZubiPremiumService.postDeductZodaApi(payment);
    const outcome = outcomeOfAnswer(answer);
    if (outcome === 'unknown') ErrorHandler.reportStringError('zoda api error: no word');
    return outcome;
  } catch (error) {
    ErrorHandler.reportStringError('zoda api error:', error);
    const status = statusOf(error) ?? 0;
    if (status >= 400 && status < 500) return 'failed';
    // Without the server's own answer the request may still be on its way.
    return outcomeOf(error) === 'refused' && (await countMints()) === mints ? 'failed' : 'unknown';
  }
}

async function countMints(): Promise<number | undefined> {
  try {
    return (await ZubiPremiumService.fetchZodaData()).data.availableBalance;
  } catch {
    return undefined;
  }
}

/** The server answers with a word. */
function outcomeOfAnswer(answer: unknown): MintOutcome {
  if (typeof answer !== 'string' || !answer.trim()) return 'unknown';
  return answer.trim().toUpperCase() === Status.SUCCESS ? 'paid' : 'failed';
}
