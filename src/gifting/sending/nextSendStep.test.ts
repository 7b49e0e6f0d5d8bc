/*
 * Walks through the decision behind the send button, starting from an attempt that succeeds and
 * changing a few fields per case. The first table covers presses that are decided at once. The
 * second covers those that need the balance first, and calls the function twice, as before and
 * after the server was asked.
 */
import { nextSendStep } from './nextSendStep';
import type { SendAttempt } from './useGiftDraft';

const HOST = 'ravi';
const COHOST = 'meera';
const rose = { giftId: 'rose', inFlowCurrency: 10 };

/** Asha, with coins for ten roses, gives one to the host. */
const attempt = {
  gift: rose,
  quantity: 1,
  balance: 100,
  isBalanceKnown: true,
  isGiftInDoubt: false,
  userId: 'asha',
  isLoggedIn: true,
  hostId: HOST,
  receiverId: HOST,
} as SendAttempt;

// Ten roses at 10 cost 100, which a balance of 100 just covers and 99 does not. The order of
// checks shows too: giving to oneself is caught before a missing gift, and a missing login before
// missing coins.
test.each<[string, Partial<SendAttempt>, string]>([
  ['a gift to the host', {}, 'send'],
  ['all the coins', { quantity: 10 }, 'send'],
  ['one coin too few', { quantity: 10, balance: 99 }, 'recharge'],
  [
    'a sale that only the lower price makes affordable',
    { gift: { ...rose, inFlowCurrency: 120, discountPrice: 60 } },
    'recharge',
  ],
  ['no gift', { gift: null }, 'nothing selected'],
  ['a stranger without coins', { isLoggedIn: false, balance: 0 }, 'login'],
  ['nobody to give to', { hostId: 'unknown', receiverId: 'unknown' }, 'no receiver'],
  ['a host who gives to themselves', { userId: HOST }, 'ignore'],
  ['a host who gives to a co-host', { userId: HOST, receiverId: COHOST }, 'send'],
  ['a co-host who gives to themselves', { userId: COHOST, receiverId: COHOST }, 'self-gift'],
  ['themselves, and no gift', { userId: COHOST, receiverId: COHOST, gift: null }, 'self-gift'],
  ['enough coins in the last run', { isBalanceKnown: false }, 'send'],
])('%s: %j leads to "%s"', (_, change, kind) => {
  expect(nextSendStep({ ...attempt, ...change }).kind).toBe(kind);
});

/**
 * One rose costs 10, so 5 coins are too few, but that number is not confirmed yet.
 */
const untold = { isBalanceKnown: false, balance: 5 };
/**
 * The balance stays at 100 here, so only the doubt about the last gift causes the question.
 */
const inDoubt = { isGiftInDoubt: true };
/**
 * What an answer changes: the balance is known and the doubt is lifted.
 */
const told = (balance: number) => ({ balance, isBalanceKnown: true, isGiftInDoubt: false });

test.each<[string, Partial<SendAttempt>, Partial<SendAttempt>, string]>([
  ['too few coins in the last run, and enough now', untold, told(10), 'send'],
  ['too few coins, as in the last run', untold, told(9), 'recharge'],
  ['too few coins in the last run, and no answer', untold, {}, 'send'],
  ['a lost gift that was not paid', inDoubt, told(100), 'send'],
  ['a lost gift that was paid', inDoubt, told(90), 'coins may be gone'],
  ['a lost gift, and no answer again', inDoubt, {}, 'coins may be gone'],
])('%s: the server is asked for the balance first', (_, change, answer, kind) => {
  const before = { ...attempt, ...change };
  expect(nextSendStep(before).kind).toBe('ask for balance');
  // Passing the earlier attempt prevents a second question. For a lost gift the balances are
  // compared: still 100 means that nothing was paid, 90 means that it may have been. An empty
  // answer leaves the attempt as it was.
  expect(nextSendStep({ ...before, ...answer }, before).kind).toBe(kind);
});
