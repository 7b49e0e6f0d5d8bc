/*
 * Keeps follows and invites in a reducer. A press records its step and then calls the host, whose
 * later event is fed in as another step.
 */
import { useReducer } from 'react';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { Toast } from '../../app/host/Toast';
import { useHostEvents } from '../../app/host/useHostEvents';
import { NO_DEALINGS, nextDealings } from './dealings';
import type { MiniProfileTarget } from './types';

/** Follows and invites the member. The host does both, and answers later by its event. */
export function useDealings({ memberId, livestreamId }: MiniProfileTarget) {
  const [dealings, takeStep] = useReducer(nextDealings, NO_DEALINGS);
  const { isFollowed, invite } = dealings;

  useHostEvents({
    MINI_PROFILE({ miniProfileEventData: answer }) {
      // Answers about another member, or without data, neither show a message nor change the
      // state.
      if (answer?.memberId !== memberId) return;
      if (answer.errorMessage) Toast.show(answer.errorMessage, Toast.SHORT);
      takeStep(answer);
    },
  });

  const follow = useOneAtATime((isPinnedComment: boolean) => {
    // Counted before the host is called, so that a refusal finds the follow waiting and isn't
    // taken for the invite's.
    takeStep('follow');
    LivestreamModule.followUser(memberId, livestreamId, isPinnedComment);
  });
  function toggleInvite() {
    takeStep('invite');
    // Still the value from before this press: "open" sends true, while "sent" and "settled" send
    // false.
    LivestreamModule.addToLivestream(memberId, invite === 'open', livestreamId);
  }

  return { isFollowed, invite, follow, toggleInvite };
}
