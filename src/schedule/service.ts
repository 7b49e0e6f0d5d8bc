import { address } from '../app/api/address';
import { facade, UnreadableAnswer } from '../app/api/facade';
import type { ReminderStatus } from '../app/host/LivestreamModule';
import { getUserId } from '../app/user/identity';
import type {
  NewSchedule,
  ScheduleCreateConfig,
  ScheduleCreation,
  ScheduleDetails,
  ScheduledLive,
  ScheduleListAnswer,
  ShareCaptionRequest,
} from './types';

const SCHEDULES = '/livestream-service/v1/public/schedules';

/** A text in the record's place, such as a hotel's login page, is a failed load. */
const READ = { awaitsRecord: true };

interface ReminderRequest {
  action: ReminderStatus;
  /** The live stream, or its host for a reminder of all of theirs. */
  entityId: string;
  entityType?: 'LIVESTREAM_SCHEDULE';
  metaData: { scheduleId: string };
}

/** One request each. Failures are the caller's to handle. */
export const ScheduleLivestreamService = {
  getScheduleLivestreams: () => facade.get<ScheduleListAnswer>(SCHEDULES, READ),

  /** When its answer gets lost, the caller looks for the new schedule itself. */
  createLiveStreamSchedule: (data: NewSchedule, params: ScheduleCreation) =>
    facade.post<unknown>(SCHEDULES, data, { params, isQuiet: true }),

  getCreateScheduleConfig: () => facade.get<ScheduleCreateConfig>(`${SCHEDULES}/configs`, READ),

  getCaption: (data: ShareCaptionRequest) =>
    facade.post<{ caption?: string }>(
      '/livestream-share-service/V1/public/livestream/getCaption',
      data,
      READ,
    ),

  /** When its answer gets lost, the caller asks whether the schedule is still there. */
  deleteSchedule: (scheduleId: string) =>
    facade.delete<unknown>(SCHEDULES + address`/${scheduleId}`, undefined, { isQuiet: true }),

  async getSchedule({ scheduleId }: { scheduleId: string }) {
    const answer = await facade.get<ScheduleDetails>(SCHEDULES + address`/${scheduleId}`, READ);
    // What stands around the schedule is of no use alone.
    if (!answer.data) throw new UnreadableAnswer();
    return answer;
  },

  /** When its answer gets lost, the caller asks whether the schedule has the reminder. */
  subscribeScheduleEvent: ({ entityId, action, entityType, metaData }: ReminderRequest) =>
    facade.put<{ subscriptionId?: string }>(
      address`/livestream-subscription-service/v1/public/users/${getUserId()}/subscriptions`,
      { entityId, action, entityType, metaData },
      { isQuiet: true },
    ),

  /** Whether the live streams have begun. Pages ask by themselves, again and again. */
  scheduleCurrentStatusPing: (scheduleIds: string[]) =>
    facade.post<{ data?: { livestreamInfo?: LiveState }[] }>(
      `${SCHEDULES}/info`,
      { scheduleIds },
      { isQuiet: true },
    ),
};

interface LiveState {
  status?: ScheduledLive['livestreamStatus'];
  livestreamLink?: string;
}
