import type { MiniProfileEventData } from '../../app/host/hostEventParams';

/** How things stand between the viewer and the member since the sheet was opened. */
export interface Dealings {
  isFollowed: boolean;
  /** Presses on "Follow" that the host hasn't answered. */
  unansweredFollows: number;
  /** A sent invite can be withdrawn until the host has settled it. */
  invite: 'open' | 'sent' | 'settled';
}

/** A press of the viewer, or an answer of the host. */
export type Step = 'follow' | 'invite' | MiniProfileEventData;

export const NO_DEALINGS: Dealings = { isFollowed: false, unansweredFollows: 0, invite: 'open' };

export function nextDealings(dealings: Dealings, step: Step): Dealings {
  const { unansweredFollows, invite } = dealings;
  if (step === 'follow') return { ...dealings, unansweredFollows: unansweredFollows + 1 };
  if (step === 'invite') return { ...dealings, invite: invite === 'open' ? 'sent' : 'open' };

  // The host answers follows and invites with the same event, and may name the follow in both.
  const { followUser, errorMessage } = step;
  const stillUnanswered = Math.max(unansweredFollows - 1, 0);
  if (followUser?.isSuccess) {
    return { ...dealings, isFollowed: true, unansweredFollows: stillUnanswered };
  }
  if (followUser && unansweredFollows) return { ...dealings, unansweredFollows: stillUnanswered };
  if (errorMessage) return { ...dealings, invite: 'open' };
  return invite === 'sent' ? { ...dealings, invite: 'settled' } : dealings;
}
