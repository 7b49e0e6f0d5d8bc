import { formatToDateTime } from '../../app/format/dates';
import type { MonthEntry } from '../../ui/dates';

/** Before anybody has earned anything. */
const FIRST_DAY = '1970-07-01';

export interface Period {
  startDate: string;
  /** The first day that doesn't count. */
  endDate: string;
}

/** A month, or without one all of the user's life up to now. */
export function periodOf(month: MonthEntry | null): Period {
  const start = month?.date ?? new Date();
  const [year, monthIndex, day] = [start.getFullYear(), start.getMonth(), start.getDate()];
  return month
    ? { startDate: write(start), endDate: write(new Date(year, monthIndex + 1, 1)) }
    : { startDate: FIRST_DAY, endDate: write(new Date(year, monthIndex, day + 1)) };
}

export const isLifeTime = ({ startDate }: Period) => startDate === FIRST_DAY;

const write = (date: Date) => formatToDateTime(date, 'YYYY-MM-DD');
