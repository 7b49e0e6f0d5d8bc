import { outcomeOf } from '../../app/api/outcome';
import { codeText } from '../../app/api/refusal';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { isRecord } from '../../app/json';
import { getUserId } from '../../app/user/identity';
import { PlanType, SUBSCRIPTION_STATUS } from '../constants';
import { ZubiPremiumService } from '../service';
import type { IdDocument } from '../types';

/** Why the server doesn't take a document, in its own words. */
function reasonIn(answer: unknown): string | undefined {
  const reason = isRecord(answer) ? answer.error : undefined;
  return typeof reason === 'string' ? reason : undefined;
}

const reasonOf = (error: unknown) =>
  reasonIn((error as { response?: { data?: unknown } }).response?.data);

type PhotoCheck =
  { outcome: 'passed'; adminName?: string } | { outcome: 'refused' | 'failed'; reason?: string };

/** The server reads the name on the photo, or says what is wrong with it. */
export async function checkPhoto(document: IdDocument): Promise<PhotoCheck> {
  try {
    const answer = await ZubiPremiumService.postIdCollectionApi(document);
    return answer?.message === 'success'
      ? { outcome: 'passed', adminName: answer.adminName }
      : { outcome: 'refused', reason: reasonIn(answer) };
  } catch (error) {
    ErrorHandler.reportStringError('Error in zoop upload api', codeText(error));
    return { outcome: 'failed', reason: reasonOf(error) };
  }
}

interface Submission {
  isAccepted: boolean;
  reason?: string;
}

let running: { sender: string; end: Promise<Submission> } | undefined;

/** Until then the record still asks this user for the document that is on its way. */
export async function documentAtRest() {
  if (running?.sender === getUserId()) await running.end;
}

/** Sends the document to be reviewed. That goes on without the screen, and never fails. */
export function submitDocument(document: IdDocument): Promise<Submission> {
  running = { sender: getUserId(), end: submit(document) };
  return running.end;
}

async function submit(document: IdDocument): Promise<Submission> {
  try {
    const answer = await ZubiPremiumService.postIdCollectionApi(document);
    if (answer) return { isAccepted: !answer.error, reason: reasonIn(answer) };
  } catch (error) {
    ErrorHandler.reportStringError('Failed to submit document api', codeText(error));
    if (outcomeOf(error) === 'refused') return { isAccepted: false, reason: reasonOf(error) };
  }
  return { isAccepted: await hasArrived(document) };
}

/** The answer got lost, and the server may not take the same document twice. */
async function hasArrived({ subscriptionId }: IdDocument): Promise<boolean> {
  const record = await ZubiPremiumService.fetchSubscriptionApi({ planType: PlanType.BLUE }).catch(
    () => null,
  );
  const { subscription } = record ?? {};
  return (
    subscription?.subscriptionId === subscriptionId &&
    subscription.subscriptionStatus !== SUBSCRIPTION_STATUS.ID_VERIFICATION_PENDING
  );
}
