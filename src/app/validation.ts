/** Whether a form field counts as not filled in. An empty list or record does not. */
export function isEmpty(value: unknown): boolean {
  return !value;
}

/** Whether the expression matches anywhere in the value. A missing value reads as an empty text. */
export function matchRegex(value: unknown, expression: RegExp): boolean {
  // Not `test`: with a global expression it goes on where the last call stopped.
  return String(value ?? '').search(expression) >= 0;
}

export function isEqual(one: unknown, other: unknown): boolean {
  return one === other;
}
