// This machine, its neighbours in a private network, and the names that stand for them.
const LOCAL =
  /^(localhost|.+\.(localhost|local)|(0|10|127)\.[\d.]+|169\.254\.[\d.]+|192\.168\.[\d.]+|172\.(1[6-9]|2\d|3[01])\.[\d.]+|\[::1?\])$/;

const isLocal = (value: unknown) =>
  typeof value === 'string' && URL.canParse(value) && LOCAL.test(new URL(value).hostname);

/** The addresses among the settings that no user's phone could reach, each after its name. */
export function localAddresses(settings: object, place = ''): string[] {
  return Object.entries(settings).flatMap(([name, value]) => {
    if (value && typeof value === 'object') return localAddresses(value, `${place}${name}.`);
    return isLocal(value) ? [`${place}${name}: ${value}`] : [];
  });
}
