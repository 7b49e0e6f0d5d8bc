/*
 * Checks the banner texts as plain functions, mostly where data is missing.
 */
import { progressText, rewardText } from './bannerTexts';

// A missing current counts as 0; a target of 0 or a missing type leaves no text at all.
test.each([
  [{ current: 2500, target: 10_000, type: 'coins' }, '2.5K/10K coins'],
  [{ target: 500, type: 'coins' }, '0/500 coins'],
  [{ current: 5, target: 0, type: 'coins' }, ''],
  [{ current: 5, target: 10 }, ''],
])('progress %j reads "%s"', (progress, text) => {
  expect(progressText(progress)).toBe(text);
});

// toEqual ignores undefined keys, but a stray count would fail.
test.each([
  [{ showRewardName: true, rewardSubtype: 'Frame' }, 3, { name: 'Frame' }],
  // A name that is missing isn't made up for by a number.
  [{ showRewardName: true }, 3, { name: '' }],
  [{ rewardSubtype: 'Frame' }, 3, { count: 3 }],
])('reward %j of %d', (reward, rewardCount, text) => {
  expect(rewardText(reward, rewardCount)).toEqual(text);
});
