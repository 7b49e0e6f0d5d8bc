import type { ReminderStatus } from '../app/host/LivestreamModule';
import { LiveStreamStatus, ScheduleLiveStatus } from './statuses';
import type { ScheduleDetails, ScheduleHost, ScheduleRecord } from './types';

// What a schedule's answer says, in the words of its page.

export const isFollowed = (host?: ScheduleHost) => host?.f === 1 || host?.f === '1';

export const isLive = ({ livestreamInfo }: ScheduleRecord) =>
  livestreamInfo?.livestreamStatus === LiveStreamStatus.ACTIVE;

/** Nobody but its creator has seen it yet. */
export const isUnderReview = ({ scheduleStatus }: Pick<ScheduleRecord, 'scheduleStatus'>) =>
  scheduleStatus === ScheduleLiveStatus.UNDER_REVIEW;

const reminder = ({ subscriptionDetails }: ScheduleDetails) => subscriptionDetails?.data?.[0];

/** The status of the user's reminder, if the server has one. */
export const reminderOf = (schedule: ScheduleDetails) => reminder(schedule)?.status || undefined;

export function hasReminder(schedule: ScheduleDetails): boolean {
  const entry = reminder(schedule);
  return entry !== undefined && entry.status !== 'UNSUBSCRIBED';
}

const NEXT_ACTION: Record<string, ReminderStatus | undefined> = {
  SUBSCRIBE_CURRENT: 'UNSUBSCRIBE_CURRENT',
  SUBSCRIBE_ALL: 'UNSUBSCRIBE_ALL',
};

/** What a press on the reminder asks the server for. */
export function reminderRequest(schedule: ScheduleDetails) {
  const { scheduleId, hostId } = schedule.data;
  const action = NEXT_ACTION[reminderOf(schedule) ?? ''] ?? 'SUBSCRIBE_CURRENT';
  return {
    action,
    entityId: action === 'UNSUBSCRIBE_ALL' ? hostId : scheduleId,
    entityType: action === 'SUBSCRIBE_CURRENT' ? ('LIVESTREAM_SCHEDULE' as const) : undefined,
    metaData: { scheduleId },
  };
}
