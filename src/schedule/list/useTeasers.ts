import { useEffect, useState } from 'react';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { getScheduleEventsStatusAvailable } from '../../app/host/capabilities';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { isRecord } from '../../app/json';
import { useUploadNews } from '../shared/useUploadNews';
import type { ScheduleRecord } from '../types';

type Statuses = Record<string, string | undefined>;

/**
 * How far the host is with the upload of each schedule's teaser: it is asked once for each list, and
 * tells more by itself. `renewed` are the schedules that have got a teaser since the list came.
 */
export function useTeasers(schedules?: ScheduleRecord[]) {
  const [statuses, setStatuses] = useState<Statuses>({});
  const [renewed, setRenewed] = useState<Record<string, ScheduleRecord | undefined>>({});

  useEffect(() => {
    setRenewed({});
    if (!getScheduleEventsStatusAvailable || !schedules?.length) return;
    let isNewest = true;
    ask(schedules.map(({ scheduleId }) => scheduleId)).then((answer) => {
      if (answer && isNewest) setStatuses(answer);
    });
    return () => {
      isNewest = false;
    };
  }, [schedules]);

  useUploadNews((scheduleId, status, schedule) => {
    setStatuses((old) => ({ ...old, [scheduleId]: status }));
    if (schedule) setRenewed((old) => ({ ...old, [scheduleId]: schedule }));
  });

  return { statuses, renewed };
}

async function ask(scheduleIds: string[]): Promise<Statuses | undefined> {
  try {
    const answer = await LivestreamModule.getScheduleEventsStatus(scheduleIds);
    if (!isRecord(answer)) throw new Error('The answer holds no record');
    return answer;
  } catch (error) {
    ErrorHandler.reportStringError('Error in getScheduleEventsStatus', error);
  }
}
