import { ErrorHandler } from './errors/ErrorHandler';

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/**
 * Servers and the host write null for a field that they leave empty. Without the key a default value
 * is enough, wherever the record is read.
 */
export function withoutEmptyFields<Value>(value: Value): Value;
export function withoutEmptyFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => withoutEmptyFields(item));
  if (!isRecord(value)) return value;
  const record: Record<string, unknown> = {};
  for (const [key, field] of Object.entries(value)) {
    if (field !== null) record[key] = withoutEmptyFields(field);
  }
  return record;
}

/**
 * Reads what the host or the storage gives: a JSON text, or a value that is parsed already. Null
 * when there is nothing in it.
 */
export const safeJsonParse = <Value>(value: unknown): Value | null =>
  withoutEmptyFields(parseAsWritten<Value>(value));

/** The same for a record in which an empty field says something else than an absent one. */
export const parseAsWritten = <Value>(value: unknown): Value | null =>
  readJson(value, (error) =>
    ErrorHandler.reportStringError(`Error while parsing data : ${JSON.stringify(value)}`, error),
  );

/** The same for a text with credentials. The parser's own message would quote it in the report. */
export function parseSecretJson<Value>(value: unknown): Value | null {
  const report = () =>
    ErrorHandler.reportStringError('Error while parsing data', new Error('Not a JSON text'));
  return withoutEmptyFields(readJson<Value>(value, report));
}

/** For messages that go on to somebody else, as they came. The caller says what isn't JSON. */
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
