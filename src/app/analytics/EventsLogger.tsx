import { useEffect } from 'react';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useCachedFetch } from '../hooks/useCachedFetch';
import { useUserStore } from '../user/userStore';
import type { EventRecord } from './buildRecord';
import { eventsCache } from './EventsCache';
import { eventService } from './eventService';

const ONE_DAY = 86_400_000;

async function upload(records: EventRecord[]) {
  try {
    await eventService.sendEventsArray(records);
    return true;
  } catch (error) {
    ErrorHandler.reportStringError('Error in sending batched events.', error);
    return false;
  }
}

/** Uploads the waiting events while a screen is open. Draws nothing. */
export function EventsLogger() {
  const { data, loading } = useCachedFetch('isPowerUser', eventService.isPowerUser, {
    maxAge: ONE_DAY,
  });

  useEffect(() => eventsCache.startLogger(upload), []);

  useEffect(() => {
    if (loading) return;
    const isPowerUser = data?.data?.isPowerUser ?? false;
    eventsCache.setGroupEnabled('metricsEvent', isPowerUser);
    useUserStore.getState().setPowerUser(isPowerUser);
  }, [data, loading]);

  return null;
}
