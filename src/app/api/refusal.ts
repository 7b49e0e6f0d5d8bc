import { statusOf } from './outcome';

/** What a server says when it refuses a request. */
export interface Refusal {
  code?: number;
  /** In its place, from the servers behind live streams. */
  customErrorCode?: number;
  /** For the user. */
  message?: string;
  /** What is wrong with each field, by its name. */
  cause?: Partial<Record<'idName' | 'idNumber' | 'idDob' | 'externalServiceError', string>>;
}

export const refusalOf = (error: unknown): Refusal =>
  (error as { response?: { data?: { error?: Refusal } } } | undefined)?.response?.data?.error ?? {};

/** The host's or the network's, where no server has answered. */
const ownCode = (error: unknown) => (error as { code?: string | number } | undefined)?.code;

/** For reports. The words of servers and hosts may repeat a name, a card, an account or a path. */
export const codeText = (error: unknown) =>
  `code=${refusalOf(error).code ?? statusOf(error) ?? ownCode(error) ?? 'none'}`;
