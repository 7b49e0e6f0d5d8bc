import { compile } from 'path-to-regexp';

type Values = Record<string, string | number | undefined>;

const compiled = new Map<string, (values: Values) => string>();

/**
 * Writes the path of a screen: `screenPath(RoutesList.ZUBI_FAMILIES, { familyId })`. Each value is
 * percent-encoded, because ids come from links that anyone can write. An optional parameter without
 * a value is left out; a missing one that the screen needs is an error.
 */
export function screenPath(pattern: string, values: Values = {}): string {
  let write = compiled.get(pattern);
  if (!write) {
    // A "/" at the end of a pattern counts for nothing.
    write = compile<Values>(pattern.replace(/(.)\/$/, '$1'), { encode: encodeURIComponent });
    compiled.set(pattern, write);
  }
  return write(values);
}
