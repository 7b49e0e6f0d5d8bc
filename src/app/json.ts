import { ErrorHandler } from './errors/ErrorHandler';

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/**
 * Reads what the host or the storage gives: a JSON text, or a value that is parsed already. Null
 * when there is nothing in it.
 */
export function safeJsonParse<Value>(value: unknown): Value | null {
  return readJson(value, (error) =>
    ErrorHandler.reportStringError(`Error while parsing data : ${JSON.stringify(value)}`, error),
  );
}

/** The same for a text with credentials. The parser's own message would quote it in the report. */
export function parseSecretJson<Value>(value: unknown): Value | null {
  return readJson(value, () =>
    ErrorHandler.reportStringError('Error while parsing data', new Error('Not a JSON text')),
  );
}

/** Leaves it to the caller what to say of a text that isn't JSON. */
export function readJson<Value>(value: unknown, report: (error: unknown) => void): Value | null {
  if (!value) return null;
  if (typeof value !== 'string') return value as Value;
  try {
    return JSON.parse(value);
  } catch (error) {
    report(error);
    return null;
  }
}
