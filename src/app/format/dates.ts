import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

// For "Do", the day with its ordinal, and for "in 3 days". They hold for every user of dayjs.
dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);

/** A date, or milliseconds since 1970, in the device's time zone: Tue, 5 Mar 02:07 PM. */
export function formatToDateTime(
  date: Date | number | string,
  pattern = 'ddd, D MMM hh:mm A',
): string {
  return dayjs(date).format(pattern);
}

export function formatTimestampToDate(date: Date): string {
  return formatToDateTime(date, 'DD/MM/YYYY');
}

/** How far off a moment is, in words that don't say whether it lies ahead: 7 days. */
export function formatDistance(date: Date | number): string {
  return dayjs(date).fromNow(true);
}
