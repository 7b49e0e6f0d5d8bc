/*
 * Checks that a doubt is kept per user and that its age can end it, using the real store and both
 * kinds of doubt.
 */
import { signIn } from '../../simulator/host/signIn';
import { doubtAbout, PATIENCE } from './doubts';
import { storesReady } from './storage/persistentStore';
import type { UserData } from './user/types';
import { useUserStore } from './user/userStore';

const plan = doubtAbout<{ since?: number; id: string }>('plan');
const gift = doubtAbout<{ balance: number }>('coins');

beforeAll(storesReady);
afterEach(() => jest.useRealTimers());

test('a doubt waits for its user through a logout and somebody else’s visit', () => {
  signIn('asha');
  gift.write({ balance: 5 });
  useUserStore.getState().setUserData({ userId: '-1' } as UserData);
  signIn('ravi');
  expect(gift.read()).toBeUndefined();
  // Written while ravi is signed in, so it must not touch what asha has.
  gift.write(undefined);
  signIn('asha');
  expect(gift.read()).toEqual({ balance: 5 });
  expect(plan.read()).toBeUndefined();
  gift.write(undefined);
  expect(gift.read()).toBeUndefined();
});

test.each([
  ['after a while', PATIENCE],
  ['with the clock set back', -PATIENCE],
])('a doubt that can’t be settled ends %s', (_, passed) => {
  // With the clock starting at 600000, the second case reads at 300000, where the doubt still
  // holds, and at 0, where the distance reaches PATIENCE and ends it.
  jest.useFakeTimers({ now: PATIENCE });
  const doubt = { id: 'blue', since: Date.now() };
  plan.write(doubt);
  jest.setSystemTime(PATIENCE + passed / 2);
  expect(plan.read()).toEqual(doubt);
  jest.setSystemTime(PATIENCE + passed);
  expect(plan.read()).toBeUndefined();
});
