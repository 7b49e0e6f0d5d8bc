import { useReducer, useState } from 'react';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Toast } from '../../app/host/Toast';
import { useMemberCheck } from '../../app/user/useMemberCheck';
import { ZubiFamilyService } from '../service';
import type { MemberStatus } from '../types';
import { useFamily } from '../useFamily';
import { createJoinRequest } from './createJoinRequest';
import { nextJoinState } from './joinFlow';

/** Leads a visitor into the family whose page is open, as far as its owner's door. */
export function useJoinFamily() {
  const { familyId } = useFamily();
  const [state, dispatch] = useReducer(nextJoinState, { step: 'idle' });
  const [request] = useState(() => createJoinRequest(familyId));
  const isMember = useMemberCheck();
  const isOpen = useIsOpen();

  function fail(error: unknown, call: string) {
    ErrorHandler.reportStringError(`Zubi Family ${call} Api error`, error);
    // Who has left, or logged out, has no use for it.
    if (!isOpen.current) return;
    Toast.show('Something went wrong.', Toast.SHORT);
    dispatch({ type: 'fail' });
  }

  async function send({ alreadyPartOfAnotherFamily }: MemberStatus) {
    dispatch({ type: 'send' });
    try {
      await request(alreadyPartOfAnotherFamily);
      dispatch({ type: 'arrive' });
    } catch (error) {
      fail(error, 'sendJoinRequest');
    }
  }

  const checkStatus = useOneAtATime(async () => {
    if (!isMember()) return;
    dispatch({ type: 'check' });
    let status: MemberStatus;
    try {
      status = (await ZubiFamilyService.checkMemberStatus()) ?? {};
    } catch (error) {
      return fail(error, 'checkStatus');
    }
    // By now the phone may be somebody else's, who has asked for nothing.
    if (!isOpen.current) return;
    if (status.showConfirmation) dispatch({ type: 'ask', question: status });
    else await send(status);
  });

  return { state, checkStatus, send, dismiss: () => dispatch({ type: 'dismiss' }) };
}
