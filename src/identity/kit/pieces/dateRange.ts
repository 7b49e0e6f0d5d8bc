import dayjs from 'dayjs';

/** Says what may be chosen, when a date lies outside of it. Either end may be open. */
export function rangeError(date: Date, minimum?: Date, maximum?: Date): string {
  const isTooEarly = minimum && date < minimum;
  const isTooLate = maximum && date > maximum;
  if (!isTooEarly && !isTooLate) return '';
  const distanceTo = (end?: Date) => dayjs(end).fromNow(true);
  return `Choose a time between ${distanceTo(maximum)} from today and ${distanceTo(minimum)} from now`;
}
