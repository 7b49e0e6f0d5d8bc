import { outcomeOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { listPage, offsetOf } from '../listPage';
import { type RequestActionType, ZubiFamilyService } from '../service';

interface RequestAnswer {
  familyId: string;
  requestId: string;
  actionType: RequestActionType;
}

const DONE = 'Successful';

/** Accepts or declines a request, and tells the owner. Yields whether it waits no more. */
export async function answerRequest(answer: RequestAnswer): Promise<boolean> {
  try {
    const reply = await ZubiFamilyService.performActionOnRequest(answer);
    Toast.show(reply?.message || DONE, Toast.SHORT);
    return true;
  } catch (error) {
    ErrorHandler.reportStringError(`${answer.actionType} Family Request api error`, error);
    // The answer alone may be lost, or the request was answered on another phone.
    const hasLeft = await hasGone(answer).catch(() => false);
    const isDone = hasLeft && outcomeOf(error) === 'unknown';
    Toast.show(isDone ? DONE : 'Something went wrong.', Toast.SHORT);
    return hasLeft;
  }
}

/** Whether the server lists a request no more. */
async function hasGone(answer: RequestAnswer, offset = 0): Promise<boolean> {
  const { userRequests, offset: next } = await ZubiFamilyService.fetchFamilyRequests(
    // Between two pages it could move from the second to the first.
    { familyId: answer.familyId, offset, limit: 100 },
    { isQuiet: true, awaitsRecord: true },
  );
  if (userRequests?.some(({ requestId }) => requestId === answer.requestId)) return false;
  const following = offsetOf(listPage(userRequests, next).offset);
  return following > offset ? hasGone(answer, following) : true;
}
