import { numberOfDaysIn } from '../dates';
import { hourOfDay, Period } from './period';

export type PickerMode = 'date' | 'time' | 'datetime';

/** What the wheels stand on. */
export interface WheelValues {
  /** A moment of the day chosen on the one wheel that shows whole days. */
  date: number;
  day: number;
  /** January is 1. */
  month: number;
  year: number;
  hour: number;
  minute: number;
  period: Period;
}

export type OnTurn = (wheel: keyof WheelValues, value: number) => void;

export function wheelValuesOf(date: Date, is24Hour: boolean): WheelValues {
  const hour = date.getHours();
  return {
    date: date.getTime(),
    day: date.getDate(),
    month: date.getMonth() + 1,
    year: date.getFullYear(),
    hour: is24Hour ? hour : hour % 12 || 12,
    minute: date.getMinutes(),
    period: hour < 12 ? Period.AM : Period.PM,
  };
}

/** The 31st becomes the last day of a shorter month, not the first days of the next one. */
export function withExistingDay(values: WheelValues): WheelValues {
  return { ...values, day: Math.min(values.day, numberOfDaysIn(values.month, values.year)) };
}

/** The chosen date; what the mode has no wheel for comes from `base`. */
export function dateOf(
  values: WheelValues,
  { mode, is24Hour, base }: { mode: PickerMode; is24Hour: boolean; base: Date },
): Date {
  const date = new Date(mode === 'datetime' ? values.date : base);
  if (mode === 'date') {
    date.setFullYear(values.year, values.month - 1, values.day);
  } else {
    const hour = is24Hour ? values.hour : hourOfDay(values.hour, values.period);
    date.setHours(hour, values.minute);
  }
  return date;
}
