/*
 * Checks the limits of the popup row by row: given the limits and the counts so far, may it be
 * shown once more?
 */
import { mayShowPopup } from './popupCounts';
import type { RechargeJourneyMeta } from './types';

// A count that has reached its limit forbids, as with 2 of 2 today or 5 of 5 ever. Limits written
// as digits work like numbers; a word or a missing limit forbids.
test.each<[limits: RechargeJourneyMeta, today: number, ever: number, may: boolean]>([
  [{ dailyLimit: 2, lifeTimeLimit: 5 }, 0, 0, true],
  [{ dailyLimit: 2, lifeTimeLimit: 5 }, 1, 4, true],
  [{ dailyLimit: 2, lifeTimeLimit: 5 }, 2, 2, false],
  [{ dailyLimit: 2, lifeTimeLimit: 5 }, 0, 5, false],
  [{ dailyLimit: '3', lifeTimeLimit: '10' }, 2, 9, true],
  [{ dailyLimit: '3', lifeTimeLimit: '10' }, 3, 9, false],
  [{ dailyLimit: 0, lifeTimeLimit: 5 }, 0, 0, false],
  [{ dailyLimit: 'often', lifeTimeLimit: 5 }, 0, 0, false],
  [{ dailyLimit: 2 }, 0, 0, false],
  // Nobody can tell how often it was.
  [{ dailyLimit: 2, lifeTimeLimit: 5 }, 0, Number.NaN, false],
])('%j, shown %d times today and %d ever', (limits, today, ever, may) => {
  expect(mayShowPopup(limits, { today, ever })).toBe(may);
});
