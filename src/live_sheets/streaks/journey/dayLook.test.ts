/*
 * Checks which pictures `dayLook` picks for a day, first without a celebration and then at each of
 * its steps. The expected values are names of pictures, so a change to the tables in `dayLook`
 * shows up here.
 */
import type { StreakDay } from '../types';
import { dayLook, type Step } from './dayLook';

const done = (streakNumber: number, more?: StreakDay): StreakDay => ({
  streakNumber,
  status: 'COMPLETED',
  ...more,
});
/**
 * Still pending, so it does not count as reached: the highest day beside it stays 3.
 */
const today: StreakDay = { streakNumber: 4, status: 'PENDING', currentDay: true };

// Each row holds a title, the day, the highest day reached, and the expected island and path.
test.each<[string, StreakDay, number, string, string]>([
  ['the last day reached', done(3), 3, 'currentDay', 'pathCompleted'],
  ['an earlier one', done(2, { hasRewards: true }), 3, 'previousDayTreasure', 'pathCompleted'],
  ['today, still open', today, 3, 'previousDay', 'pathCompleted'],
  ['a day to come', { streakNumber: 5 }, 3, 'upcomingDay', 'pathIncompleted'],
])('%s', (_, day, highest, island, path) => {
  expect(dayLook(day, highest)).toMatchObject({ island, path, isHighest: island === 'currentDay' });
});

// Each row holds the step, today's island and path, and the island of the day before. With 4 as
// the highest, day 3 is `highest - 1` and may dim, while day 2 keeps its look throughout.
test.each<[Step, string, string, string]>([
  ['leave', 'previousDayTreasure', 'onGoingPath', 'isLandDim'],
  ['walk', 'previousDayTreasure', 'onGoingPath', 'previousDay'],
  ['arrive', 'islandGlowTreasure', 'pathCompleted', 'previousDay'],
  ['rest', 'currentDayTreasure', 'pathCompleted', 'previousDay'],
])('a new day at the step "%s"', (step, island, path, dayBefore) => {
  const reached = done(4, { currentDay: true, hasRewards: true });
  expect(dayLook(reached, 4, step)).toMatchObject({ island, path });
  expect(dayLook(done(3), 4, step).island).toBe(dayBefore);
  expect(dayLook(done(2), 4, step).island).toBe('previousDay');
});
