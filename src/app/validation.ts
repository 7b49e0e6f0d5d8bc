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

/** What a field of the cash-out and identity forms may hold. */
export const cashoutFormRegex = {
  USER_NAME_REGEX: /^[A-Za-z\s]{1,}[.]{0,1}[A-Za-z\s]{0,}$/,
  ACCOUNT_NUMBER: /^\d{9,18}$/,
  PAN_NUMBER: /([A-Z]){5}([0-9]){4}([A-Z]){1}$/,
  IFSC_CODE: /[A-Z]{4}0[A-Z0-9]{6}$/,
  EMAIL_REGEX: emailPattern(),
};

/** Runs of letters with dots between, then a domain name or an IPv4 address in brackets. */
function emailPattern() {
  const run = "[\\w!#$%&'*+\\-/=?^`{|}~]+";
  const label = '[A-Za-z0-9](?:[A-Za-z0-9-]{0,61}[A-Za-z0-9])?';
  const byte = '(?:25[0-5]|2[0-4]\\d|[01]?\\d{1,2})';
  const host = `(?:(?:${label}\\.)+${label}|\\[${byte}(?:\\.${byte}){3}\\])`;
  return new RegExp(`^${run}(?:\\.${run})*@${host}$`);
}
