/*
 * Asks the host for the upload statuses of a list of schedules and keeps the latest answer in
 * state. The effect runs again when the array itself is another one, so the caller must keep it
 * stable between renders. Until a new answer arrives, or when one fails, the old statuses stay.
 */
import { useEffect, useState } from 'react';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { getScheduleEventsStatusAvailable } from '../../app/host/capabilities';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { isRecord } from '../../app/json';
import type { ScheduleRecord } from '../types';

type Statuses = Record<string, string | undefined>;

/** How far the host is with the upload of each schedule's teaser. It is asked once for each list. */
export function useTeaserStatuses(schedules?: ScheduleRecord[]): Statuses {
  const [statuses, setStatuses] = useState<Statuses>({});

  useEffect(() => {
    if (!getScheduleEventsStatusAvailable || !schedules?.length) return;
    let isNewest = true;
    ask(schedules.map(({ scheduleId }) => scheduleId)).then((answer) => {
      if (answer && isNewest) setStatuses(answer);
    });
    // A late answer for an earlier list would otherwise overwrite the newer one.
    return () => {
      isNewest = false;
    };
  }, [schedules]);

  return statuses;
}

/**
 * Failures are reported and become undefined, so the effect needs no catch.
 */
async function ask(scheduleIds: string[]): Promise<Statuses | undefined> {
  try {
    const answer = await LivestreamModule.getScheduleEventsStatus(scheduleIds);
    if (!isRecord(answer)) throw new Error('The answer holds no record');
    return answer;
  } catch (error) {
    ErrorHandler.reportStringError('Error in getScheduleEventsStatus', error);
  }
}
