/*
 * Loads the user's schedules, turns the server's answer into lists with defaults, and reports the
 * opening of the page with the ids it found.
 */
import { useFetchData } from '../../app/hooks/useFetchData';
import { useReferrer } from '../../app/router/referrer';
import { ScheduleLivestreamService } from '../service';
import { ScheduleLiveStreamTracking } from '../tracking';
import type { ScheduleListAnswer } from '../types';

/**
 * An answer without data, configs or messages reads as two empty lists and no right to create.
 * Only the refusal may stay undefined.
 */
const readList = ({ data, configs, messages }: ScheduleListAnswer) => ({
  upcoming: data?.upcomingSchedules ?? [],
  missed: data?.missedSchedules ?? [],
  mayCreate: configs?.canCreateNewSchedule ?? false,
  refusal: messages?.disabledModalData,
});

/** What the user has announced. While it's loaded again, the old list stays. */
export function useScheduleList(preLivestreamId: string | null) {
  const { referrer } = useReferrer();
  return useFetchData(ScheduleLivestreamService.getScheduleLivestreams, {
    transformData: readList,
    // This gets the raw answer, so it goes through readList here too.
    onMountCallWithResponse(answer) {
      const { upcoming } = readList(answer);
      ScheduleLiveStreamTracking.livestreamSchedulePageOpened({
        preLivestreamId,
        referrer,
        scheduleSectionStatus: upcoming.length ? 'Scheduled' : 'Empty',
        scheduleId: upcoming.map(({ scheduleId }) => scheduleId),
      });
    },
  });
}
