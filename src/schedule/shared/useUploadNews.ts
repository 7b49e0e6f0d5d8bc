import { isAndroid } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { HostEventParams } from '../../app/host/hostEventParams';
import { useHostEvents } from '../../app/host/useHostEvents';
import { ScheduleLivestreamService } from '../service';
import { ScheduleTeaserStatuses } from '../statuses';
import type { ScheduleRecord } from '../types';

type News = Partial<HostEventParams['SCHEDULE_TEASER_STATUS']>;

/** With the end of an upload comes the schedule, which has the new teaser then. */
type OnNews = (scheduleId: string, status: string, renewed?: ScheduleRecord) => void;

/** Hears how the uploads of teasers go. Only Android tells. */
export function useUploadNews(onNews: OnNews) {
  async function follow({ scheduleId, status }: News) {
    if (!scheduleId || !status) return;
    const isDone = status === ScheduleTeaserStatuses.SUCCESS;
    // Without the new teaser, the screen would ask for another one.
    onNews(scheduleId, status, isDone ? await load(scheduleId) : undefined);
  }

  useHostEvents(isAndroid ? { SCHEDULE_TEASER_STATUS: follow } : {}, { fromAnyRootView: true });
}

async function load(scheduleId: string): Promise<ScheduleRecord | undefined> {
  try {
    return (await ScheduleLivestreamService.getSchedule({ scheduleId })).data;
  } catch (error) {
    ErrorHandler.reportStringError('schedule Event fetch failure', error);
  }
}
