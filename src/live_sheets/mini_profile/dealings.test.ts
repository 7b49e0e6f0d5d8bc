/*
 * Replays presses and host answers through the reducer, starting from the untouched state, and
 * compares only the fields that a case names.
 */
import { type Dealings, NO_DEALINGS, nextDealings, type Step } from './dealings';

const followed = { followUser: { isSuccess: true } };
const refused = { errorMessage: 'No' };
/**
 * Names a follow and carries an error message as well, so its shape alone doesn't tell whether the
 * follow or the invite was refused. The count of unanswered follows decides.
 */
const followRefused = { followUser: { isSuccess: false }, ...refused };

// In the case of two presses the count goes 2, 1, 0 over both refusals, and the invite stays sent.
// One more refusal would find 0 and reopen it.
test.each<[string, Step[], Partial<Dealings>]>([
  ['an invite can be withdrawn and sent again', ['invite', 'invite', 'invite'], { invite: 'sent' }],
  ['an accepted invite is settled', ['invite', {}], { invite: 'settled' }],
  ['a refused invite can be sent again', ['invite', refused], { invite: 'open' }],
  ['a settled invite that fails later, too', ['invite', {}, refused], { invite: 'open' }],
  ['an answer settles only what was sent', [{}], { invite: 'open' }],
  ['a follow leaves the invite alone', ['invite', followed], { invite: 'sent', isFollowed: true }],
  [
    'so does a refused one',
    ['follow', 'invite', followRefused],
    { invite: 'sent', isFollowed: false },
  ],
  [
    'a refusal that names a follow is about the invite when no follow waits for it',
    ['follow', followRefused, 'invite', followRefused],
    { invite: 'open' },
  ],
  [
    'also after a follow that was accepted',
    ['follow', followed, 'invite', followRefused],
    { invite: 'open' },
  ],
  [
    'a follow pressed twice has two answers',
    ['follow', 'follow', 'invite', followRefused, followRefused],
    { invite: 'sent' },
  ],
  ['a later refusal unfollows nobody', ['follow', followed, followRefused], { isFollowed: true }],
])('%s', (_, steps, expected) => {
  expect(steps.reduce(nextDealings, NO_DEALINGS)).toMatchObject(expected);
});
