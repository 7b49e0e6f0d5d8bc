import { isAndroid } from '../../app/constants';
import type { HostEventParams } from '../../app/host/hostEventParams';
import { useHostEvents } from '../../app/host/useHostEvents';
import { ScheduleTeaserStatuses } from '../statuses';
import { useScheduleEventStoreApi } from '../store';

type News = Partial<HostEventParams['SCHEDULE_TEASER_STATUS']>;

/** Hears how the upload of a teaser goes, and shows it when it is done. Only Android tells. */
export function useUploadNews() {
  const store = useScheduleEventStoreApi();

  async function follow({ scheduleId, status }: News = {}) {
    if (!scheduleId || !status) return;
    const { schedule, setScheduleTeaserStatus, refreshTeaser } = store.getState();
    const isOwn = scheduleId === schedule?.data.scheduleId;
    // Until the new teaser is there, the page would ask for another one.
    if (isOwn && status === ScheduleTeaserStatuses.SUCCESS) await refreshTeaser();
    setScheduleTeaserStatus(scheduleId, status);
  }

  useHostEvents(isAndroid ? { SCHEDULE_TEASER_STATUS: follow } : {}, { fromAnyRootView: true });
}
