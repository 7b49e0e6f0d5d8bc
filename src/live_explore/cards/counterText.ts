/** What a counter shows. A single digit gets a "0" before it, to stand as wide as most others. */
export function counterText(value: number | string = ''): string {
  const text = String(value);
  return /^[1-9]$/.test(text) ? `0${text}` : text;
}
