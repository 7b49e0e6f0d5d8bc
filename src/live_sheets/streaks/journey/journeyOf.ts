import type { Streak, StreakDay } from '../types';
import { isReached } from './dayLook';

export interface JourneyDay extends StreakDay {
  streakNumber: number;
}

/** Odd days stand on the left, even ones on the right, and each reaches into its neighbours' rows. */
export const isLeft = ({ streakNumber }: JourneyDay) => streakNumber % 2 === 1;
export const rowHeight = (day: JourneyDay) => (isLeft(day) ? 76 : 100);

export interface Journey {
  /** From the first one on. */
  days: JourneyDay[];
  /** The number of the last day reached; 1 before there is any. */
  highest: number;
  /** The height of the days below the one with which the journey opens. */
  below: number;
  isCelebrated: boolean;
}

export function journeyOf({ historicalMeta, uiConfig }: Streak): Journey {
  const days = (historicalMeta ?? []).filter(
    (day): day is JourneyDay => (day.streakNumber ?? 0) > 0,
  );
  const reached = days.filter(isReached).map(({ streakNumber }) => streakNumber);
  const highest = Math.max(1, ...reached);
  const place = days.findIndex((day) => isReached(day) && day.streakNumber === highest);
  const daysBelow = place > 1 ? days.slice(0, place - 1) : [];
  const hasDayBefore = days.some(({ streakNumber }) => streakNumber === highest - 1);
  return {
    days,
    highest,
    below: daysBelow.reduce((height, day) => height + rowHeight(day), 0),
    isCelebrated:
      !!uiConfig?.streakUpAnimation && hasDayBefore && days.some(({ currentDay }) => currentDay),
  };
}
