/*
 * Posts analytics records to the server, as a batch or singly, and asks it whether the user is a
 * power user.
 */
import { facade } from '../api/facade';
import { ErrorHandler } from '../errors/ErrorHandler';
import type { EventRecord } from './buildRecord';

const upload = (requestArray: EventRecord[]) =>
  facade.post('/requestType16', { message: { batchRequest: 1, requestArray } });

export const eventService = {
  isPowerUser: () =>
    facade.get<{ data?: { isPowerUser?: boolean } }>(
      '/payments-api-gateway/v1/users/is-power-user',
    ),

  sendEventsArray(records: EventRecord[]) {
    const now = Date.now();
    // Changes the caller's records in place; `t` and `ntp_eventRecordTime` keep the moment of the
    // event.
    for (const record of records) record.ntp_eventDispatchTime = now;
    return upload(records);
  },

  /** Sends one record at once, past the queue. */
  sendEvent(record: EventRecord) {
    upload([record]).catch(ErrorHandler.report);
  },
};
