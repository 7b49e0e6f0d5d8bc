import { isRejected, ScheduleLiveStatus } from '../statuses';

/** What the icon at the end of a row does. */
export function rowAction(scheduleStatus: string): 'share' | 'delete' | null {
  if (scheduleStatus === ScheduleLiveStatus.APPROVED) return 'share';
  return isRejected(scheduleStatus) ? 'delete' : null;
}
