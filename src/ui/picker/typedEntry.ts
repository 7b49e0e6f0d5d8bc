import { hourOfDay, type Period } from './period';
import type { PickerMode } from './wheelValues';

/** What stands in the fields: digits only. */
export interface TypedEntry {
  day: string;
  time: string;
  period: Period;
}

export type Mask = 'DD/MM/YYYY' | 'DD/MM' | 'HH:MM';

/** The mask with its letters replaced by what has been typed: 9H:MM. */
export function fillMask(mask: Mask, typed: string): string {
  let next = 0;
  return mask.replace(/[A-Z]/g, (letter) => typed[next++] ?? letter);
}

export function isFilled(mask: Mask, typed: string): boolean {
  return typed.length === digitsIn(mask);
}

export function digitsIn(mask: Mask): number {
  return mask.replace(/[^A-Z]/g, '').length;
}

/** The day that DDMMYYYY names, or DDMM from today on; null while there is no such day. */
export function readDay(digits: string, mode: PickerMode, today = new Date()): Date | null {
  if (!isFilled(dayMaskOf(mode), digits)) return null;
  const day = Number(digits.slice(0, 2));
  const month = Number(digits.slice(2, 4));
  let year = Number(digits.slice(4));
  if (digits.length === 4) {
    const hasPassed = month * 100 + day < (today.getMonth() + 1) * 100 + today.getDate();
    year = today.getFullYear() + (hasPassed ? 1 : 0);
  }
  // What is out of range carries over into a neighbouring month or year.
  const date = new Date(year, month - 1, day);
  const exists = date.getDate() === day && date.getMonth() === month - 1;
  return exists && date.getFullYear() === year ? date : null;
}

/** The hour and minute that HHMM names on a 12-hour clock; null while there is no such time. */
export function readTime(digits: string): { hour: number; minute: number } | null {
  if (!isFilled('HH:MM', digits)) return null;
  const hour = Number(digits.slice(0, 2));
  const minute = Number(digits.slice(2));
  return hour >= 1 && hour <= 12 && minute <= 59 ? { hour, minute } : null;
}

export function dayMaskOf(mode: PickerMode): Mask {
  return mode === 'date' ? 'DD/MM/YYYY' : 'DD/MM';
}

/** The typed date, or null while a part is missing or wrong. */
export function readEntry({ day, time, period }: TypedEntry, mode: PickerMode): Date | null {
  const date = readDay(day, mode);
  if (!date || mode !== 'datetime') return date;

  const clock = readTime(time);
  if (!clock) return null;
  date.setHours(hourOfDay(clock.hour, period), clock.minute);
  return date;
}
