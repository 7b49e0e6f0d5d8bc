/** For texts that may be anything, such as a web page's messages: no report when it isn't JSON. */
export function safeJsonParse<Value>(json: unknown): Value | null {
  if (!json) return null;
  if (typeof json !== 'string') return json as Value;
  try {
    return JSON.parse(json);
  } catch {
    return null;
  }
}
