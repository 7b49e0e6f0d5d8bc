/*
 * Checks both directions of the referrer query: the helpers that write it, and the hook that reads
 * it inside a real router. `readReferrer` mounts the hook on a first location and also hands out
 * the history, so that a test can navigate and read again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createLocation } from './history';
import { Router, useHistory } from './Router';
import { addReferrer, generateDynamicURL, useReferrer } from './referrer';

function readReferrer(search: string) {
  const { result } = renderHook(() => ({ ...useReferrer(), history: useHistory() }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Router first={createLocation(`/a${search}`)}>{children}</Router>
    ),
  });
  // A function, because `result.current` is replaced with each render and must be looked up after
  // a navigation.
  const read = () => [result.current.referrer, result.current.currentScreen];
  return { read, history: result.current.history };
}

// The last of two equal names wins, an empty value falls back to `unknown`, and a name without "="
// is skipped. `%20` stays undecoded, and a value ends at "#".
test.each([
  [addReferrer('Welcome Pack Wallet', 'Store'), ['Welcome Pack Wallet', 'Store']],
  [addReferrer('Wallet'), ['Wallet', 'unknown']],
  ['?referrer=a&currentScreen=b&referrer=c', ['c', 'b']],
  ['?referrer=&x=1', ['unknown', 'unknown']],
  ['?referrer=a%20b&currentScreen=b#c', ['a%20b', 'b']],
  ['?live&referrer=a&currentScreen=b', ['a', 'b']],
])('%s tells where the user came from', (search, expected) => {
  expect(readReferrer(search).read()).toEqual(expected);
});

// Guards the pattern in `rawParams` against backtracking: if the time grew with the square of the
// length, 65,536 repeats would take far longer than a second.
test.each(['?', '&', '?a', '&a', 'a'])('a long run of %j holds nobody up', (part) => {
  const startedAt = performance.now();
  expect(readReferrer(`?${part.repeat(65_536)}`).read()).toEqual(['unknown', 'unknown']);
  expect(performance.now() - startedAt).toBeLessThan(1000);
});

test('a nested path that carries no referrer keeps the one of its screen', () => {
  const { read, history } = readReferrer('?referrer=a&currentScreen=b');
  act(() => history.push('/a/nested'));
  expect(read()).toEqual(['a', 'b']);
  act(() => history.push('/a/other?referrer=c'));
  // Only the referrer is overwritten; `currentScreen` still comes from the first path.
  expect(read()).toEqual(['c', 'b']);
});

// Only null and undefined are left out; false, 0 and an empty text are written.
test.each([
  [{ url: 'https://a.b/c', pathData: { uuid: 'x y', none: null } }, 'https://a.b/c?uuid=x%20y'],
  [{ url: '/c?d=1', pathData: { on: false, n: 0, t: '' } }, '/c?d=1&on=false&n=0&t='],
])('joins an address and a query', (request, expected) => {
  expect(generateDynamicURL(request)).toBe(expected);
});
