import type { MemberStatus } from '../types';

/** How far a visitor has come on the way into the family. */
export type JoinState =
  | { step: 'idle' }
  | { step: 'checking' }
  | { step: 'confirming'; question: MemberStatus }
  /** The question stays open until the answer is there, unless the visitor has closed it. */
  | { step: 'sending'; question?: MemberStatus }
  | { step: 'sent'; isNoticeOpen: boolean };

export type JoinAction =
  | { type: 'check' }
  | { type: 'ask'; question: MemberStatus }
  | { type: 'send' }
  | { type: 'arrive' }
  | { type: 'fail' }
  | { type: 'dismiss' };

export const isWaiting = ({ step }: JoinState) => step === 'checking' || step === 'sending';

export const questionOf = (state: JoinState) => ('question' in state ? state.question : undefined);

export function nextJoinState(state: JoinState, action: JoinAction): JoinState {
  const question = questionOf(state);
  switch (action.type) {
    case 'check':
      return { step: 'checking' };
    case 'ask':
      return { step: 'confirming', question: action.question };
    case 'send':
      return { step: 'sending', question };
    case 'arrive':
      return { step: 'sent', isNoticeOpen: true };
    case 'fail':
      return question ? { step: 'confirming', question } : { step: 'idle' };
    case 'dismiss':
      if (state.step === 'sent') return { step: 'sent', isNoticeOpen: false };
      return state.step === 'sending' ? { step: 'sending' } : { step: 'idle' };
  }
}
