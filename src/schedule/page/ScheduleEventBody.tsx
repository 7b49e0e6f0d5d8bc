import { useEffect } from 'react';
import { belowStatusBar } from '../../ui/belowStatusBar';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { useScheduleEventStore } from '../store';
import { EventPage } from './EventPage';
import { useUploadNews } from './useUploadNews';

export function ScheduleEventBody({ scheduleId }: { scheduleId: string }) {
  const schedule = useScheduleEventStore((state) => state.schedule);
  const isLoading = useScheduleEventStore((state) => state.scheduleLoading);
  const hasFailed = useScheduleEventStore((state) => state.error);
  const fetchSchedule = useScheduleEventStore((state) => state.fetchSchedule);

  useUploadNews();
  useEffect(() => {
    fetchSchedule(scheduleId);
  }, [fetchSchedule, scheduleId]);

  if (isLoading) return <LoadingScreen showHeader headerStyle={belowStatusBar} />;
  if (hasFailed) {
    return (
      <ErrorScreen
        showHeader
        headerStyle={belowStatusBar}
        onRefresh={() => fetchSchedule(scheduleId)}
      />
    );
  }
  return schedule && <EventPage schedule={schedule} />;
}
