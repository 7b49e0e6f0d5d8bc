/*
 * Lays a few changed fields over one attempt that passes, so that each row shows which field turns
 * the step.
 */
import { type BuyAttempt, type BuyStep, nextBuyStep } from './nextBuyStep';

/** Asha, who has just enough. */
const attempt: BuyAttempt = {
  price: 100,
  isLoggedIn: true,
  coins: 100,
  areCoinsKnown: true,
  wereCoinsAsked: false,
};
/**
 * Over the base's 100 coins this still confirms, because nextBuyStep compares the price before it
 * looks at areCoinsKnown.
 */
const unknown = { areCoinsKnown: false };

test.each<[string, Partial<BuyAttempt>, BuyStep]>([
  ['just enough coins', {}, 'confirm'],
  ['one coin too few', { coins: 99 }, 'recharge'],
  ['a stranger, whatever they have', { isLoggedIn: false }, 'log in'],
  ['enough coins when last counted', unknown, 'confirm'],
  ['too few when last counted', { ...unknown, coins: 0 }, 'ask for coins'],
  ['no answer about them', { ...unknown, coins: 0, wereCoinsAsked: true }, 'confirm'],
  ['too few, as the server has just told', { coins: 99, wereCoinsAsked: true }, 'recharge'],
])('%s', (_, change, step) => {
  expect(nextBuyStep({ ...attempt, ...change })).toBe(step);
});
