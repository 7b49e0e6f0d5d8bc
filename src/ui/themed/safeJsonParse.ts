import { readJson } from '../../app/json';

/** For texts that may be anything, such as a web page's messages: no report when it isn't JSON. */
export function safeJsonParse<Value>(json: unknown): Value | null {
  return readJson(json, () => {});
}
