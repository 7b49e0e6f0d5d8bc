/*
 * Checks listAfterFeed as a table of visits and rules. The measured visits lie on or around the
 * two limits, and the unmeasured ones show that the rule is then left aside and only the presence
 * of lives counts.
 */
import { listAfterFeed } from './handBack';

const LIVES = ['live-1'];
/**
 * A limit counts as reached when it is met exactly: 30 against 30 is enough, 2 swipes against 5
 * are not, so visit(30, 2) tells AND from OR.
 */
const rule = (operation?: string) => ({ timespent: 30, number_of_swipes: 5, operation });
const visit = (liveFeedTimeSpent: unknown, noOfSwipes: unknown, liveStreamList = LIVES) =>
  ({ liveFeedTimeSpent, noOfSwipes, liveStreamList }) as Parameters<typeof listAfterFeed>[0];

test.each([
  ['both limits are wanted, one is reached', visit(30, 2), rule('AND'), 'keep'],
  ['both are reached', visit(30, 5), rule('AND'), 'rebuild'],
  ['one is enough', visit(30, 2), rule('OR'), 'rebuild'],
  ['there is nothing to begin with', visit(30, 2, []), rule('OR'), 'refresh'],
  ['neither is reached', visit(29, 4), rule('OR'), 'keep'],
  ['a limit that is missing is never reached', visit(0, 99), { operation: 'OR' }, 'keep'],
  ['an unknown word', visit(99, 99), rule('and'), 'keep'],
  ['no rule', visit(99, 99), undefined, 'keep'],
  ['a visit that was not measured', visit(undefined, 2), undefined, 'rebuild'],
  ['a time that is no number', visit('long', 2), undefined, 'rebuild'],
  ['a visit that was not measured, and no lives', visit(undefined, 2, []), rule('OR'), 'keep'],
])('%s', (_, feed, refreshRule, expected) => {
  expect(listAfterFeed(feed, refreshRule)).toBe(expected);
});
