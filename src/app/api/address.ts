/**
 * Writes an address with values in it: address`/livestreams/${id}/members/${memberId}`. Ids come
 * from links that anyone can write, so each value is percent-encoded and can't leave its place;
 * "." and ".." as a whole segment would, and are refused.
 */
export function address(texts: TemplateStringsArray, ...values: unknown[]): string {
  let path = texts[0] as string;
  values.forEach((value, index) => {
    path += encodeURIComponent(String(value)) + texts[index + 1];
  });
  const [segments = ''] = path.split('?', 1);
  if (values.length && segments.split('/').some((segment) => segment === '.' || segment === '..')) {
    throw new Error('An id in an address must not be "." or ".."');
  }
  return path;
}
