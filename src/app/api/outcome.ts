import axios from 'axios';
import { BodyFailure } from './facade';

/** A server in between that had no answer from the one behind it. */
const isFromBetween = (status: number) => status >= 502 && status <= 504;

/**
 * What became of a request that ended in this error: whether the server said no, or nobody knows.
 * After "unknown" the money may have moved. So the user isn't told that it failed, and nothing is
 * offered that could pay a second time, until the server has said how things stand.
 */
export function outcomeOf(error: unknown): 'refused' | 'unknown' {
  if (error instanceof BodyFailure) {
    return isFromBetween(Number(error.response.data.code)) ? 'unknown' : 'refused';
  }
  const status = axios.isAxiosError(error) ? error.response?.status : undefined;
  return status && !isFromBetween(status) ? 'refused' : 'unknown';
}
