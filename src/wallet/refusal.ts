import { statusOf } from '../app/api/outcome';
import type { Refusal } from './types';

/** What the payments gateway says to a request that it refuses. */
export const refusalOf = (error: unknown): NonNullable<Refusal['error']> =>
  (error as { response?: { data?: Refusal } } | undefined)?.response?.data?.error ?? {};

/** For reports. The server's words may repeat a name, a card or an account. */
export const codeText = (error: unknown) =>
  `code=${refusalOf(error).code ?? statusOf(error) ?? 'none'}`;
