/*
 * Tests how readers get documents by key through `useJsonStore`, and what `JsonFetchService` keeps
 * of them. At first `facade.get` is replaced by one that lines up its requests in `waiting`, so
 * that each answer or failure comes at a chosen moment; the last two tests undo this and use the
 * simulated servers. Kept documents outlive a test, so each test needs keys of its own.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { startServers } from '../../../simulator/api/adapter';
import type { SimRequest } from '../../../simulator/api/endpoint';
import { network, watchers } from '../../../simulator/api/network';
import { facade } from '../../app/api/facade';
import { JsonFetchService } from './JsonFetchService';
import { useJsonStore } from './useJsonStore';

/** Requests that wait for the test to answer them, oldest first. */
let waiting: { url: string; answer: (document: unknown) => void; fail: () => void }[] = [];
/**
 * The keys asked for so far, cut out of the address. Answered requests stay in the list, so places
 * in `waiting` don't shift.
 */
const asked = () => waiting.map(({ url }) => /bin\/(.*)\?/.exec(url)?.[1]);

const onLoad = jest.fn();
const read = (key: string) =>
  renderHook((key: string) => useJsonStore(key, { onLoad }), { initialProps: key });

beforeEach(() => {
  waiting = [];
  onLoad.mockReset();
  jest.spyOn(facade, 'get').mockImplementation(
    (url) =>
      new Promise((answer, reject) => {
        waiting.push({ url, answer, fail: () => reject(new Error('500')) } as (typeof waiting)[0]);
      }),
  );
});
afterEach(() => jest.restoreAllMocks());

test('readers of one document share a request; later ones have it at the first drawing', async () => {
  const one = read('shared');
  const other = read('shared');
  expect(one.result.current).toMatchObject({ data: undefined, loading: true, error: false });
  await act(async () => waiting[0]?.answer({ a: 1 }));
  for (const { result } of [one, other]) {
    expect(result.current).toMatchObject({ data: { a: 1 }, loading: false });
  }
  // One request, but each of the two readers hears of the document.
  expect(onLoad).toHaveBeenCalledTimes(2);

  const drawings: boolean[] = [];
  renderHook(() => drawings.push(useJsonStore('shared', { onLoad }).loading));
  // A single drawing, and not a loading one: the kept document is read while rendering, so no
  // second drawing has to bring it.
  expect(drawings).toEqual([false]);
  expect(onLoad).toHaveBeenCalledTimes(3);
  expect(asked()).toEqual(['shared']);
});

test('another key clears the old document, and its late answer is dropped', async () => {
  const { result, rerender } = read('first');
  rerender('second');
  // This answers the request for `first`, though the reader has already moved on to `second`.
  await act(async () => waiting[0]?.answer('late'));
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  await act(async () => waiting[1]?.answer('new'));
  expect(result.current).toMatchObject({ data: 'new', loading: false });
  expect(onLoad.mock.calls).toEqual([['new']]);

  // The late one was kept for whoever asks next.
  rerender('first');
  // No `act` with an answer is needed here, because the rerender itself finds the document in the
  // cache.
  expect(result.current).toMatchObject({ data: 'late', loading: false });
  rerender('third');
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  expect(asked()).toEqual(['first', 'second', 'third']);
});

test('after a failure, and for a newer version, the reader loads again', async () => {
  const { result } = read('edited');
  await act(async () => waiting[0]?.fail());
  expect(result.current).toMatchObject({ loading: false, error: true });

  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ loading: true, error: false });
  await act(async () => waiting[1]?.answer('old text'));

  act(() => void result.current.reload());
  // Unlike a change of key, a reload leaves the old document on show while the new one is on its
  // way.
  expect(result.current).toMatchObject({ data: 'old text', loading: true });
  await act(async () => waiting[2]?.answer('new text'));
  expect(result.current).toMatchObject({ data: 'new text', loading: false });

  act(() => void result.current.reload());
  await act(async () => waiting[3]?.fail());
  // A failed reload sets the error but takes away neither the reader's document nor the kept one.
  expect(result.current).toMatchObject({ data: 'new text', error: true });
  expect(JsonFetchService.getCache('edited')).toBe('new text');
});

test('a reader that is gone hears nothing any more', async () => {
  // Unmounting doesn't cancel the request, it only makes the reader ignore the answer.
  read('left').unmount();
  await act(async () => waiting[0]?.answer('text'));
  expect(onLoad).not.toHaveBeenCalled();
});

test('a key from a link stays one segment of the address', async () => {
  // Brings back the real `facade.get`, so that requests reach the simulated servers.
  jest.restoreAllMocks();
  startServers();
  const requests: SimRequest[] = [];
  watchers.add((_, request) => requests.push(request));

  // Unescaped, the slash would lead out of the folder, and the question mark and hash would
  // replace or cut off the query.
  await expect(JsonFetchService.fetchKey('../users?id=1#')).rejects.toThrow('404');
  expect(requests).toMatchObject([
    { path: '/jsonStore/external/bin/..%2Fusers%3Fid%3D1%23', query: { metaData: 'false' } },
  ]);
  // Percent-encoding leaves dots as they are, so this key has to fail before a request goes out;
  // the count stays at one.
  await expect(JsonFetchService.fetchKey('..')).rejects.toThrow();
  expect(requests).toHaveLength(1);
  expect(await JsonFetchService.fetchKey('supportTooltip')).toHaveProperty('message');
});

test('a web page in the place of a document is a failure, and isn’t kept', async () => {
  jest.restoreAllMocks();
  startServers();
  network.condition = 'login page';
  const { result } = read('faq');
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject({ data: undefined, loading: false, error: true });
  // As nothing was kept, the next reader of this key asks the server again.
  expect(JsonFetchService.getCache('faq')).toBeUndefined();
});
