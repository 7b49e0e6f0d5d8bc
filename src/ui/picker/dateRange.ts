import { formatDistance } from '../../app/format/dates';

/**
 * Says what may be chosen, when a date lies outside of it. Either end may be open. What is planned
 * lies ahead: a form that stands open for long may outlive its minimum, and then the present counts.
 */
export function rangeError(date: Date, minimum?: Date, maximum?: Date): string {
  const earliest = minimum && Math.max(minimum.getTime(), Date.now());
  const isTooEarly = earliest !== undefined && date.getTime() < earliest;
  const isTooLate = maximum !== undefined && date > maximum;
  if (!isTooEarly && !isTooLate) return '';

  const least = earliest && formatDistance(earliest);
  const most = maximum && formatDistance(maximum);
  if (!most) return `Choose a time at least ${least} from now`;
  if (!least) return `Choose a time at most ${most} from now`;
  return `Choose a time between ${most} from today and ${least} from now`;
}
