import { type Key, pathToRegexp } from 'path-to-regexp';

export type PathParams = Record<string, string | undefined>;

export interface PathMatch {
  /** The pattern that matched; nested screens build theirs on it. */
  pattern: string;
  params: PathParams;
}

const compiled = new Map<string, { regexp: RegExp; keys: Key[] }>();

function compile(pattern: string, exact: boolean) {
  const id = `${exact}${pattern}`;
  let result = compiled.get(id);
  if (!result) {
    const keys: Key[] = [];
    // A pattern may end in "/", which counts no more than one at the end of a path.
    const regexp = pathToRegexp(pattern.replace(/(.)\/$/, '$1'), keys, { end: exact });
    result = { regexp, keys };
    compiled.set(id, result);
  }
  return result;
}

/**
 * Matches a path, without its query, against a pattern of the route table. Without `exact` a
 * leading part of the path that ends at a "/" is enough. A path with a stray "%" matches nothing.
 */
export function matchPath(pathname: string, pattern: string, exact = true): PathMatch | null {
  const { regexp, keys } = compile(pattern, exact);
  const found = regexp.exec(pathname);
  if (!found) return null;
  try {
    decodeURIComponent(pathname);
  } catch {
    return null;
  }
  const params = keys.map(({ name }, index) => {
    const value = found[index + 1];
    return [name, value === undefined ? undefined : decodeURIComponent(value)];
  });
  return { pattern, params: Object.fromEntries(params) };
}
