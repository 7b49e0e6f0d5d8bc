import { monthNames } from './dates';

/** One row of a scroll wheel. */
export interface WheelItem {
  value: number;
  text: string;
  /** Unique within its list. */
  id: string;
}

/** `count` numbers from `first` on, each `step` above the last, written with at least two digits. */
export function getNumberArray(count: number, first = 1, step = 1): WheelItem[] {
  return Array.from({ length: Math.max(count, 0) }, (_, index) => {
    const value = first + index * step;
    return { value, text: String(value).padStart(2, '0'), id: `#${value}` };
  });
}

/** The years up to the current one. */
export function getYearArray(startYear = 1900): WheelItem[] {
  return getNumberArray(new Date().getFullYear() - startYear + 1, startYear);
}

/** January is 1. */
export function getMonthArray(): WheelItem[] {
  return monthNames.map((name, index) => ({ value: index + 1, text: name, id: name }));
}

export function getDateArray(numberOfDays = 31): WheelItem[] {
  return getNumberArray(numberOfDays);
}

/** Whole steps that fit into an hour; any interval but 1 to 60 counts as one minute. */
export function getMinuteArray(interval: number): WheelItem[] {
  const step = interval >= 1 && interval <= 60 ? Math.floor(interval) : 1;
  return getNumberArray(Math.floor(60 / step), 0, step);
}

/** Empty rows at both ends let the first and the last item reach the middle of a wheel. */
export function addEmptySlots(list: readonly WheelItem[], count = 1): WheelItem[] {
  const slots = (firstId: number) =>
    Array.from({ length: count }, (_, i) => ({ value: -1, text: '', id: `#${firstId - i}` }));
  return [...slots(-1), ...list, ...slots(-1 - count)];
}
