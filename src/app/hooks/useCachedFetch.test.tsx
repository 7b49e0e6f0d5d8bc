/*
 * Checks when `useCachedFetch` answers from the cache, when it asks the service, and what it
 * leaves behind on failure, on an early close and on a change of user. The clock stands still at
 * `noon` and the cache starts with an answer five minutes old, so ages are exact. The service
 * answers when the test tells it to, which makes the loading state visible in between.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCacheStore } from '../storage/cacheStore';
import { storesReady } from '../storage/persistentStore';
import type { UserData } from '../user/types';
import { useUserStore } from '../user/userStore';
import { useCachedFetch } from './useCachedFetch';

const MINUTE = 60_000;
const noon = new Date(2026, 0, 1, 12).getTime();

/** A server that answers when the test says so. */
function slowService() {
  // Replaced at each call of the service, so `answer` and `fail` settle the latest request; before
  // the first call they do nothing.
  let settle = { resolve: (_: string) => {}, reject: (_: Error) => {} };
  const service = jest.fn(
    () =>
      new Promise<string>((resolve, reject) => {
        settle = { resolve, reject };
      }),
  );
  return {
    service,
    // `act` lets React finish the updates that the answer sets off before the test looks at the
    // result.
    answer: (text: string) => act(async () => settle.resolve(text)),
    fail: (error: Error) => act(async () => settle.reject(error)),
  };
}

const cached = () => useCacheStore.getState().cacheMap.faq;

beforeEach(() => {
  jest.useFakeTimers({ now: noon });
  useCacheStore.setState({ cacheMap: { faq: { data: 'old', updatedAt: noon - 5 * MINUTE } } });
});
afterEach(() => jest.useRealTimers());

// The limit itself is already too old: an entry of exactly five minutes is fetched again, and one
// millisecond more of `maxAge` keeps it. Without a limit the entry isn't used.
test.each([
  ['younger than its limit', { maxAge: 5 * MINUTE + 1 }, false],
  ['as old as its limit', { maxAge: 5 * MINUTE }, true],
  ['without a limit', undefined, true],
])('an answer %s', async (_, options, isFetched) => {
  const { service, answer } = slowService();
  const { result } = renderHook(() => useCachedFetch('faq', service, options));
  expect(result.current).toMatchObject(isFetched ? { loading: true } : { data: 'old' });
  expect(service).toHaveBeenCalledTimes(isFetched ? 1 : 0);
  if (!isFetched) return;

  await answer('new');
  expect(result.current).toMatchObject({ data: 'new', loading: false });
  // The new entry carries the time of the answer, which is `noon` because the clock hasn't moved.
  expect(cached()).toEqual({ data: 'new', updatedAt: noon });
});

test('a failure shows no old answer, but leaves it for the next screen; reload tries again', async () => {
  const { service, answer, fail } = slowService();
  const { result } = renderHook(() => useCachedFetch('faq', service));
  const failure = new Error('offline');
  await fail(failure);
  expect(result.current).toMatchObject({ error: failure, loading: false });
  expect(result.current.data).toBeUndefined();
  // The hook hides the old answer after a failure, but the failure must not erase it from the
  // cache.
  expect(cached()?.data).toBe('old');

  // Reloading clears the error at once, before the new answer is there.
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ loading: true });
  expect(result.current.error).toBeUndefined();
  await answer('new');
  expect(result.current).toMatchObject({ data: 'new', loading: false });
});

test('a screen that closes early leaves the answer in the cache', async () => {
  const { service, answer } = slowService();
  const { unmount } = renderHook(() => useCachedFetch('faq', service));
  unmount();
  await answer('new');
  expect(cached()?.data).toBe('new');
});

test('an answer about one user is not shown to the next', async () => {
  const signIn = (userId: string) => useUserStore.getState().setUserData({ userId } as UserData);
  await storesReady();
  signIn('asha');
  useCacheStore.getState().setCache('isPowerUser', { data: 'yes', updatedAt: noon });
  const first = slowService();
  // No `maxAge`, so this asks the service despite the entry just set. The screen closes with its
  // request still out, to be answered after the next user has signed in.
  renderHook(() => useCachedFetch('isPowerUser', first.service)).unmount();
  signIn('ravi');
  await first.answer('yes');
  const { service, answer } = slowService();
  // Two answers could leak here: the entry set for "asha" and her late one. Either would be
  // younger than a minute on the halted clock and so be shown without a fetch; loading proves that
  // neither is left.
  const { result } = renderHook(() => useCachedFetch('isPowerUser', service, { maxAge: MINUTE }));
  expect(result.current).toMatchObject({ loading: true });
  await answer('no');
  expect(result.current.data).toBe('no');
});
