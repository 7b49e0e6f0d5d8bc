/*
 * Loads one schedule into the page's store and shows a loading screen, an error screen with a
 * retry, or the event, in that order of precedence. News about teaser uploads is written to the
 * same store, so the parts that read the upload status follow it.
 */
import { useEffect } from 'react';
import { belowStatusBar } from '../../ui/belowStatusBar';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { useUploadNews } from '../shared/useUploadNews';
import { useScheduleEventStore, useScheduleEventStoreApi } from '../store';
import { EventPage } from './EventPage';

export function ScheduleEventBody({ scheduleId }: { scheduleId: string }) {
  const schedule = useScheduleEventStore((state) => state.schedule);
  const isLoading = useScheduleEventStore((state) => state.scheduleLoading);
  const hasFailed = useScheduleEventStore((state) => state.error);
  // Read once without subscribing, since just the actions are wanted here.
  const { fetchSchedule, renewTeaser, setScheduleTeaserStatus } =
    useScheduleEventStoreApi().getState();

  useUploadNews((id, status, renewed) => {
    // A renewed teaser goes in before the status that tells of it.
    if (renewed) renewTeaser(renewed);
    setScheduleTeaserStatus(id, status);
  });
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
