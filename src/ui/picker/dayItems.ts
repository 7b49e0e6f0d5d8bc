import dayjs from 'dayjs';
import type { WheelItem } from '../wheelItems';

export function startOfDay(moment: number): number {
  return dayjs(moment).startOf('day').valueOf();
}

export function endOfDay(moment: Date): Date {
  return dayjs(moment).endOf('day').toDate();
}

/**
 * One item per day, its value the local midnight: from the minimum's day, for as many whole days as
 * lie up to the maximum, and the first. Without bounds ten days back and ten ahead.
 */
export function getDayArray(
  minimum = dayjs().subtract(10, 'day').valueOf(),
  maximum = dayjs().add(10, 'day').valueOf(),
): WheelItem[] {
  const first = dayjs(minimum).startOf('day');
  const count = Math.max(dayjs(maximum).diff(minimum, 'day') + 1, 0);
  return Array.from({ length: count }, (_, index) => {
    // By the calendar: a day on which the clocks change hasn't 24 hours.
    const day = first.add(index, 'day');
    return { value: day.valueOf(), text: day.format('ddd, D MMM'), id: `#${day.valueOf()}` };
  });
}
