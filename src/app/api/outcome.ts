import axios from 'axios';
import { BodyFailure } from './facade';

/** A server in between that had no answer from the one behind it. */
const isFromBetween = (status: number) => status >= 502 && status <= 504;

/** What the server has answered, in the head of its answer or in the body. None without an answer. */
export function statusOf(error: unknown): number | undefined {
  if (error instanceof BodyFailure) return Number(error.response.data.code);
  return axios.isAxiosError(error) ? error.response?.status : undefined;
}

/**
 * What became of a request that ended in this error: whether the server said no, or nobody knows.
 * After "unknown" the money may have moved. So the user isn't told that it failed, and nothing is
 * offered that could pay a second time, until the server has said how things stand.
 */
export function outcomeOf(error: unknown): 'refused' | 'unknown' {
  const status = statusOf(error);
  return status && !isFromBetween(status) ? 'refused' : 'unknown';
}

/** Whether the request may have done its work all the same: a server can break down after it. */
export function mayHaveActed(error: unknown): boolean {
  const status = statusOf(error) ?? 0;
  return outcomeOf(error) === 'unknown' || (status >= 500 && status < 600);
}
