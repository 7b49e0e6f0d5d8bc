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
  userId: 'asha',
  isLoggedIn: true,
  hostId: HOST,
  receiverId: HOST,
} as SendAttempt;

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
])('%s: %j leads to "%s"', (_, change, kind) => {
  expect(nextSendStep({ ...attempt, ...change }, false).kind).toBe(kind);
  expect(nextSendStep({ ...attempt, ...change }, true).kind).toBe('ignore');
});
