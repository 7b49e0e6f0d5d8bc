import { useEffect } from 'react';
import type { BodyFailure } from '../api/facade';
import { ErrorHandler } from '../errors/ErrorHandler';
import { useCachedFetch } from '../hooks/useCachedFetch';
import { useUserStore } from '../user/userStore';
import type { EventRecord } from './buildRecord';
import { eventsCache } from './EventsCache';
import { eventService } from './eventService';

const ONE_DAY = 86_400_000;

/** What a server answers to a request that it can't read, or that is too large for it. */
const REFUSALS = [400, 413, 422];

function isRefused(error: unknown): boolean {
  const { response } = error as Partial<BodyFailure>;
  return [Number(response?.status), Number(response?.data?.code)].some((code) =>
    REFUSALS.includes(code),
  );
}

async function upload(records: EventRecord[]) {
  try {
    await eventService.sendEventsArray(records);
    return 'taken';
  } catch (error) {
    ErrorHandler.reportStringError('Error in sending batched events.', error);
    return isRefused(error) ? 'refused' : 'failed';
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
