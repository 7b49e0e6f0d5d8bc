/*
 * Checks the join steps as a plain function, without screen or network. Each row gives a name, a
 * state, an action and the state that must follow; most turn on whether a question is still open.
 */
import { type JoinAction, type JoinState, nextJoinState } from './joinFlow';

const question = { confirmationHeading: 'Leave your family?' };
const idle: JoinState = { step: 'idle' };
const confirming: JoinState = { step: 'confirming', question };
const asked: JoinState = { step: 'sending', question };
/**
 * The state of a request sent without asking first, or after the question was closed.
 */
const unasked: JoinState = { step: 'sending', question: undefined };
const sent: JoinState = { step: 'sent', isNoticeOpen: true };

test.each<[string, JoinState, JoinAction, JoinState]>([
  ['a failed check offers the button again', { step: 'checking' }, { type: 'fail' }, idle],
  ['the question stays open while its answer is sent', confirming, { type: 'send' }, asked],
  ['a failed request leaves the question open', asked, { type: 'fail' }, confirming],
  ['without a question it offers the button again', unasked, { type: 'fail' }, idle],
  ['a question closed meanwhile stays closed', asked, { type: 'dismiss' }, { step: 'sending' }],
  ['closing the question is a no', confirming, { type: 'dismiss' }, idle],
  ['the notice takes the place of the question', asked, { type: 'arrive' }, sent],
  [
    'closing the notice takes nothing back',
    sent,
    { type: 'dismiss' },
    { ...sent, isNoticeOpen: false },
  ],
])('%s', (_, state, action, next) => {
  // toEqual treats a key holding undefined like a missing one, so a dropped question matches
  // either way.
  expect(nextJoinState(state, action)).toEqual(next);
});
