/*
 * Writes a tournament's dates as one short range, naming a shared month once.
 */
import { formatToDateTime } from '../../app/format/dates';
import type { Instant } from '../types';

/** 05 - 12 Mar, or 28 Feb - 03 Mar. */
export function getDateString(start: Instant, end: Instant): string {
  // With the year, or January 2024 and January 2025 would count as one month.
  const month = (date: Instant) => formatToDateTime(date, 'YYYY-MM');
  const isOneMonth = month(start) === month(end);
  const first = formatToDateTime(start, isOneMonth ? 'DD' : 'DD MMM');
  return `${first} - ${formatToDateTime(end, 'DD MMM')}`;
}
