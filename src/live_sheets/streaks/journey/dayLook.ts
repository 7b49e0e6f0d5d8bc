import type { StreakDay } from '../types';
import type { Picture } from './lighthouse';

/** A new day is celebrated in four steps, each from so many milliseconds on. */
export const CELEBRATION = { leave: 0, walk: 400, arrive: 2500, rest: 2900 } as const;
export type Step = keyof typeof CELEBRATION;

export interface DayLook {
  island: Picture;
  /** Leads down to the day before. */
  path: Picture;
  /** Stands out as the highest day reached. */
  isHighest: boolean;
}

/** With and without rewards. */
const islands = {
  reached: ['previousDay', 'previousDayTreasure'],
  ahead: ['upcomingDay', 'upcomingDayTreasure'],
  highest: ['currentDay', 'currentDayTreasure'],
  dim: ['isLandDim', 'islandDimTreasure'],
  glowing: ['islandGlow', 'islandGlowTreasure'],
} as const satisfies Record<string, readonly [Picture, Picture]>;
type Island = keyof typeof islands;

const celebrated: Record<Step, { today: Island; dayBefore: Island; path: Picture }> = {
  leave: { today: 'reached', dayBefore: 'dim', path: 'onGoingPath' },
  walk: { today: 'reached', dayBefore: 'reached', path: 'onGoingPath' },
  arrive: { today: 'glowing', dayBefore: 'reached', path: 'pathCompleted' },
  rest: { today: 'highest', dayBefore: 'reached', path: 'pathCompleted' },
};

export const isReached = ({ status }: StreakDay) => status === 'COMPLETED';

/** How a day is drawn, where `highest` is the last one reached. Without a step nothing is celebrated. */
export function dayLook(day: StreakDay, highest: number, step?: Step): DayLook {
  const { streakNumber, currentDay, hasRewards } = day;
  const isHighest = isReached(day) && streakNumber === highest;
  let island: Island = 'ahead';
  if (isHighest) island = 'highest';
  else if (isReached(day) || currentDay) island = 'reached';
  let path: Picture = isReached(day) || currentDay ? 'pathCompleted' : 'pathIncompleted';

  if (step && currentDay) {
    island = celebrated[step].today;
    path = celebrated[step].path;
  } else if (step && streakNumber === highest - 1) {
    island = celebrated[step].dayBefore;
  }
  return {
    island: islands[island][hasRewards ? 1 : 0],
    path,
    isHighest: isHighest && step !== 'leave' && step !== 'walk',
  };
}
