import { mayHaveActed, outcomeOf } from '../app/api/outcome';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { useOneAtATime } from '../app/hooks/useOneAtATime';
import { Toast } from '../app/host/Toast';
import { itemRefusalOf, NOT_PROCESSED } from './refusal';

interface ItemRequest {
  send: () => Promise<unknown>;
  onDone: () => void;
  /** Without a clear answer the server may have done it: looks how things stand. */
  onLost: () => void;
  /** Tells the user the server's own words for a refusal. */
  saysWhy?: boolean;
  /** Stands before the error in the report of a failure. */
  report: string;
}

/** Starts, removes or collects an owned item. */
export async function sendItemRequest({ send, onDone, onLost, saysWhy, report }: ItemRequest) {
  try {
    await send();
  } catch (error) {
    ErrorHandler.reportStringError(report, error);
    // Whoever gets no answer isn't told that it failed.
    if (outcomeOf(error) === 'refused') {
      Toast.show((saysWhy && itemRefusalOf(error).message) || NOT_PROCESSED, Toast.SHORT);
    }
    if (mayHaveActed(error)) onLost();
    return;
  }
  onDone();
}

/** For the presses of one list: one request at a time. */
export const useItemRequest = () => useOneAtATime(sendItemRequest);
