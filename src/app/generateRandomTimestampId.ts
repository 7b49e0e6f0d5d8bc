/** Unique only as far as no two are made in the same millisecond. */
export function generateRandomTimestampId(prefix?: string): string {
  return prefix ? `${prefix}-${Date.now()}` : String(Date.now());
}
