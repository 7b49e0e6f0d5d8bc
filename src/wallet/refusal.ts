import { statusOf } from '../app/api/outcome';
import type { Refusal } from './types';

/** What the payments gateway says to a request that it refuses. */
export const refusalOf = (error: unknown): NonNullable<Refusal['error']> =>
  (error as { response?: { data?: Refusal } } | undefined)?.response?.data?.error ?? {};

/** The host's or the network's, where no server has answered. */
const ownCode = (error: unknown) => (error as { code?: string | number } | undefined)?.code;

/** For reports. The words of servers and hosts may repeat a name, a card, an account or a path. */
export const codeText = (error: unknown) =>
  `code=${refusalOf(error).code ?? statusOf(error) ?? ownCode(error) ?? 'none'}`;
