export const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Whole days between two moments in milliseconds, rounded up; past and future count alike. */
export function getDaysDifference(timestamp: number, d = Date.now()): number {
  return Math.ceil(Math.abs(timestamp - d) / DAY);
}

/** The first moment from `d` on that lies on a step of so many minutes. */
export function getRoundedUpDate(minutes: number, d = new Date()): Date {
  const step = minutes * MINUTE;
  return new Date(Math.ceil(d.getTime() / step) * step);
}

/** 1st, 2nd, 3rd, 4th, 11th, 21st; "" for what is no number. */
export function convertToOrdinalFormat(number: number | string | null | undefined): string {
  const value = Number(number ?? Number.NaN);
  if (Number.isNaN(value)) return '';
  const isTeen = value % 100 > 10 && value % 100 < 20;
  const suffix = (!isTeen && ['th', 'st', 'nd', 'rd'][value % 10]) || 'th';
  return `${value}${suffix}`;
}

/** Month 1 to 12. */
export function numberOfDaysIn(month: number, year: number): number {
  if (month !== 2) return [4, 6, 9, 11].includes(month) ? 30 : 31;
  const isLeapYear = year % 400 === 0 || (year % 4 === 0 && year % 100 !== 0);
  return isLeapYear ? 29 : 28;
}

export interface MonthEntry {
  /** With the year behind it when that isn't the current one: December'24. */
  name: string;
  /** Dec */
  smallName: string;
  /** DECEMBER */
  month: string;
  year: number;
  /** Local midnight of the first day. */
  date: Date;
}

/** The current month and the five before it, oldest first. */
export function getLast6MonthDate(): MonthEntry[] {
  const now = new Date();
  return [5, 4, 3, 2, 1, 0].map((monthsBack) => {
    const date = new Date(now.getFullYear(), now.getMonth() - monthsBack, 1);
    const year = date.getFullYear();
    const name = monthNames[date.getMonth()] as string;
    return {
      name: year === now.getFullYear() ? name : `${name}'${String(year).slice(-2)}`,
      smallName: name.slice(0, 3),
      month: name.toUpperCase(),
      year,
      date,
    };
  });
}
