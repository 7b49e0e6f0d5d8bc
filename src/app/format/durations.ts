import { getFormattedPluralString } from './words';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export interface TimerFormat {
  milliseconds?: number;
  separator?: string;
  leadingZero?: boolean;
  /** "1 hour" in place of "1h". */
  showFullUnitName?: boolean;
  /** How many units to show at most, from the largest one that isn't zero. */
  counterLength?: number;
  /** Shows the smallest `counterLength` units even when they are zero. */
  showHourMinSec?: boolean;
}

/** A countdown: 01h:02m. Units that are zero are left out, so 01d:30s is possible. */
export function formatTimeForTimerComponent({
  milliseconds = 0,
  separator = ':',
  leadingZero = true,
  showFullUnitName = false,
  counterLength = 2,
  showHourMinSec = false,
}: TimerFormat): string {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  const units = [
    { name: 'day', value: Math.floor(seconds / DAY), shownFrom: Number.POSITIVE_INFINITY },
    { name: 'hour', value: Math.floor(seconds / HOUR) % 24, shownFrom: 3 },
    { name: 'minute', value: Math.floor(seconds / MINUTE) % 60, shownFrom: 2 },
    { name: 'second', value: seconds % 60, shownFrom: 1 },
  ];
  return units
    .filter(({ value, shownFrom }) => value > 0 || (showHourMinSec && counterLength >= shownFrom))
    .slice(0, counterLength)
    .map(({ name, value }) => {
      const count = leadingZero ? twoDigits(value) : value;
      return showFullUnitName
        ? `${count} ${getFormattedPluralString(value, name)}`
        : `${count}${name[0]}`;
    })
    .join(separator);
}

/** The time passed since a moment, in its largest unit: 59s, 23h, 2 days. */
export function timeSince(timestamp: number, now = Date.now()): string {
  const seconds = Math.floor((now - timestamp) / 1000);
  if (seconds >= YEAR) return inWords(seconds / YEAR, 'year');
  if (seconds >= MONTH) return inWords(seconds / MONTH, 'month');
  if (seconds >= DAY) return inWords(seconds / DAY, 'day');
  if (seconds >= HOUR) return `${Math.floor(seconds / HOUR)}h`;
  if (seconds >= MINUTE) return `${Math.floor(seconds / MINUTE)}m`;
  return `${seconds}s`;
}

function inWords(time: number, unit: string): string {
  const count = Math.floor(time);
  return `${count} ${getFormattedPluralString(count, unit)}`;
}

export interface DurationFormat {
  ms: number;
  withSpace?: boolean;
  /** Without it a time below a minute reads 0min. */
  supportSeconds?: boolean;
  /** The caller's own unit words, which get no plural. */
  formatExtractor?: (unit: 'sec' | 'min' | 'hr' | 'day') => string;
}

/** A duration in its largest unit: 59min, 2hrs, 1day. */
export function convertMstoMinHrsDays({
  ms,
  withSpace = false,
  supportSeconds = false,
  formatExtractor,
}: DurationFormat): string {
  const seconds = Math.floor(ms / 1000);
  const write = (value: number, key: 'sec' | 'min' | 'hr' | 'day', unit: string) =>
    `${value}${withSpace ? ' ' : ''}${formatExtractor ? formatExtractor(key) : unit}`;

  if (supportSeconds && seconds < MINUTE) return write(seconds, 'sec', 's');
  if (seconds < HOUR) return write(Math.floor(seconds / MINUTE), 'min', 'min');
  const hours = Math.floor(seconds / HOUR);
  if (hours < 24) return write(hours, 'hr', getFormattedPluralString(hours, 'hr'));
  const days = Math.floor(seconds / DAY);
  return write(days, 'day', getFormattedPluralString(days, 'day'));
}

/** Like a clock: 01:01, and 25:00:00 from an hour on. */
export function secondsToHms(duration: number | string): string {
  const seconds = Math.floor(Number(duration));
  const hours = Math.floor(seconds / HOUR);
  const clock = `${twoDigits(Math.floor(seconds / MINUTE) % 60)}:${twoDigits(seconds % 60)}`;
  return hours > 0 ? `${hours}:${clock}` : clock;
}

/** 45m, and from an hour on 1.9hr: cut to a tenth, never rounded up. */
export function formatMinutestToHours(minutes: number | string): string {
  const count = minutes === '' ? Number.NaN : Number(minutes);
  if (Number.isNaN(count)) return String(minutes);
  return count < 60 ? `${minutes}m` : `${Math.floor(count / 6) / 10}hr`;
}
