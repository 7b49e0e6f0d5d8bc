/*
 * Checks which drawing is on screen while addresses change and downloads end out of order. `fetch`
 * is replaced by promises that stay open until `finish` ends them by address.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CachedSvgUri } from './CachedSvgUri';

/** Downloads that wait for the test to end them, by address. */
const waiting = new Map<string, (svg: string | null) => void>();

const drawing = (fill: string) =>
  `<svg width="8" height="8"><style>.sign { fill: ${fill} }</style><path class="sign" d="M0 0"/></svg>`;
/**
 * A null `fill` is passed on as it is and makes the download fail.
 */
const finish = (uri: string, fill: string | null) =>
  act(async () => waiting.get(uri)?.(fill && drawing(fill)));
const shown = () => JSON.stringify(screen.toJSON());

beforeEach(() => {
  waiting.clear();
  global.fetch = ((uri: string) =>
    new Promise((resolve) => {
      waiting.set(uri, (svg) => resolve({ ok: svg !== null, text: async () => svg } as Response));
    })) as typeof fetch;
});

test('it draws the newest address, and the old drawing until that has arrived', async () => {
  const { rerender } = render(<CachedSvgUri uri="first" width={40} />);
  expect(screen.toJSON()).toBeNull();
  // Lets the look into the cache finish, so that `fetch` is called and the address stands in
  // `waiting`. Before that, `finish` would find nothing to end.
  await act(async () => {});
  await finish('first', 'red');
  const first = shown();
  expect(first).toContain('"width":40');

  rerender(<CachedSvgUri uri="slow" width={40} />);
  rerender(<CachedSvgUri uri="second" width={40} />);
  await act(async () => {});
  expect(shown()).toBe(first);
  await finish('second', 'blue');
  const second = shown();
  expect(second).not.toBe(first);
  // This answer belongs to an address that has been replaced, so it must not push out the newer
  // drawing.
  await finish('slow', 'green');
  expect(shown()).toBe(second);

  rerender(<CachedSvgUri uri="missing" width={40} />);
  await act(async () => {});
  await finish('missing', null);
  expect(shown()).toBe(second);

  rerender(<CachedSvgUri uri="" />);
  expect(screen.toJSON()).toBeNull();
  // The empty address was never asked for.
  expect([...waiting.keys()]).toEqual(['first', 'slow', 'second', 'missing']);
});
