/*
 * Checks the texts that `rewardLines` builds, one table row for each case: its name, the reward,
 * the goal and the expected lines in order. Comparing whole arrays also catches a line too many,
 * such as a validity on a finished challenge.
 */
import type { GamificationReward } from '../types';
import { type RewardGoal, rewardLines } from './rewardLines';

const HOUR = 3_600_000;
/**
 * Without the goal flag, even a goal with XP adds no line.
 */
const frame = { rewardName: 'Golden Frame', rewardDescription: 'Shines in every room' };
/**
 * Has no description, so the goal line stands alone: 1200 - 950 gives the 250 XP below, and
 * without a next level it says 0.
 */
const toEarn = { rewardName: 'Golden Frame', showGoalProgressTextPopup: true };

test.each<[string, GamificationReward, RewardGoal, string[]]>([
  [
    'an owned item',
    { ...frame, expiry: 3 * 24 * HOUR },
    {},
    ['Shines in every room', 'Validity: 3 days'],
  ],
  ['an item that ran out', { ...frame, expiry: -5 * HOUR }, {}, ['Shines in every room']],
  ['less than a minute', { expiry: 30_000 }, {}, ['Validity: 0 min']],
  [
    'a level',
    toEarn,
    { nextLevelXp: 1200, currentLevelXp: 950, nextLevelId: 7 },
    ['Earn 250 XP to unlock Golden Frame'],
  ],
  ['the highest level', toEarn, { currentLevelXp: 950 }, ['Earn 0 XP to unlock Golden Frame']],
  [
    "a creator's level",
    toEarn,
    { isCreatorLevel: true, nextLevelId: 7.5, nextLevelXp: 1200 },
    ['Reach Level 7 to earn Golden Frame'],
  ],
  ["a creator's highest level", toEarn, { isCreatorLevel: true }, []],
  ['no goal to show', frame, { nextLevelXp: 1200 }, ['Shines in every room']],
  [
    'a challenge',
    { ...frame, expiry: HOUR },
    { isChallenges: true },
    [' Complete the challenge to unlock Golden Frame', 'Validity: 1 hr'],
  ],
  [
    'a finished challenge',
    { ...frame, expiry: HOUR, isTaskCompleted: true },
    { isChallenges: true },
    [' Golden Frame collected, Use now before it expires'],
  ],
])('%s', (_, reward, goal, lines) => {
  expect(rewardLines(reward, goal)).toEqual(lines);
});
