/*
 * Runs a real list store against a service whose promises the test settles by hand, so that the
 * state can be read in the middle of a fetch. Most tests open a store of their own, start a fetch,
 * answer or fail the newest request and await the fetch before they look. The last one lets its
 * service answer by itself and counts how often the store goes on asking.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import {
  createListStore,
  FetchMode,
  hasNextPage,
  INITIAL_FILTER_VALUE,
  type ListStorePage,
  type ListStoreRequest,
} from './listStore';

const MEN = { id: 'MEN', name: 'Men' };
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
// Clears the calls but keeps the silent implementation; the failure test compares the whole list
// of reports.
beforeEach(() => report.mockClear());

/** A server whose answers the test gives by hand. */
function open() {
  const requests: (ListStoreRequest & {
    answer: (page: ListStorePage) => void;
    fail: (error: unknown) => void;
  })[] = [];
  // The store reports `service.name`, so the expected error text below depends on what this
  // constant is called.
  const fetchGifts = (request: ListStoreRequest) =>
    new Promise<ListStorePage>((answer, fail) => {
      // The store calls its service before it first waits, so a request stands here as soon as
      // `fetch()` returns, with no await needed.
      requests.push({ ...request, answer, fail });
    });
  const store = createListStore();
  const fetch = (fetchMode?: FetchMode) =>
    store.getState().fetchData({ service: fetchGifts, fetchMode });
  const lastRequest = () => requests[requests.length - 1] as (typeof requests)[number];
  // Lets waiting promise callbacks run first, for an outdated fetch whose own promise the test
  // didn't keep.
  const settled = () => new Promise((resolve) => setImmediate(resolve));
  return { store, requests, fetch, lastRequest, settled };
}

test('pages are appended at their cursor, and a first page replaces them', async () => {
  const { store, requests, fetch, lastRequest } = open();
  const first = fetch();
  lastRequest().answer({ data: ['a'], offset: 'p2', filters: [MEN], extraData: { total: 3 } });
  await first;
  expect(store.getState()).toMatchObject({
    data: ['a'],
    filters: [...INITIAL_FILTER_VALUE, MEN],
    extraData: { total: 3 },
  });

  const second = fetch(FetchMode.APPEND_DATA);
  // The page before it is still on its way, so this returns without calling the service and the
  // count stays at two.
  fetch(FetchMode.APPEND_DATA);
  expect(requests).toHaveLength(2);
  expect(lastRequest()).toMatchObject({ offset: 'p2', filter: { id: 'ALL' } });
  // What the user took away while the page was on its way stays away.
  store.getState().setData([]);
  lastRequest().answer({ data: ['b'], offset: -1 });
  await second;
  expect(store.getState()).toMatchObject({
    data: ['b'],
    offset: -1,
    isRefreshing: false,
    extraData: { total: 3 },
  });
  // The second page named no filters. Unlike `extraData`, they aren't carried over, so "All" is
  // left alone.
  expect(store.getState().filters).toEqual(INITIAL_FILTER_VALUE);

  const again = fetch();
  expect(lastRequest().offset).toBeUndefined();
  lastRequest().answer({});
  await again;
  expect(store.getState().data).toEqual([]);
});

test('a failure keeps the rows and is reported with the name of the service', async () => {
  const { store, fetch, lastRequest } = open();
  const error = new Error('away');
  store.getState().setData(['a']);
  const failing = fetch();
  lastRequest().fail(error);
  await failing;
  expect(store.getState()).toMatchObject({ data: ['a'], error, isRefreshing: false });
  expect(report.mock.calls).toEqual([['Error fetching data for fetchGifts params', error]]);

  const retry = fetch();
  lastRequest().answer({ data: ['b'] });
  await retry;
  expect(store.getState().error).toBeUndefined();

  const withoutReason = fetch();
  // Without a reason the store puts in an `Error` of its own, or the failed fetch would look like
  // a good one.
  lastRequest().fail(undefined);
  await withoutReason;
  expect(store.getState().error).toBeTruthy();
});

test.each(['answer', 'fail'] as const)(
  'rows of an earlier filter never stand under a new one (%s)',
  async (ending) => {
    const { store, requests, fetch, lastRequest, settled } = open();
    const first = fetch();
    lastRequest().answer({ data: ['a'], offset: 13 });
    await first;

    fetch(FetchMode.APPEND_DATA);
    const outdated = lastRequest();
    // Changing the filter clears `isRefreshing`, which lets the next fetch through at once, and
    // drops the cursor 13 of the old rows.
    store.getState().setCurrentFilter(MEN);
    // The new filter doesn't wait for the old one's answer.
    const fetching = fetch();
    expect(requests).toHaveLength(3);
    expect(lastRequest()).toMatchObject({ offset: undefined, filter: MEN });
    // This request has number 2; the filter change made the newest 3 and the fetch after it 4, so
    // either ending leaves the state alone.
    outdated[ending]({ data: ['b'], offset: 26 });
    await settled();
    expect(store.getState()).toMatchObject({ data: ['a'], isRefreshing: true });
    expect(store.getState().error).toBeUndefined();
    expect(store.getState().nextPageError).toBeUndefined();
    lastRequest().answer({ data: ['m'], offset: -1 });
    await fetching;
    expect(store.getState()).toMatchObject({ data: ['m'], offset: -1, isRefreshing: false });
  },
);

test.each<[string, (request: number) => ListStorePage]>([
  ['names the page again that it just gave', () => ({ data: ['a'], offset: 13 })],
  ['goes on without rows', (request) => ({ offset: request * 13 })],
])('a list ends even if its server %s', async (_, pageOf) => {
  const store = createListStore();
  let requests = 0;
  const service = async () => {
    requests += 1;
    return pageOf(requests);
  };
  await store.getState().fetchData({ service });
  // The limit of 100 only stops a store that would never end. A repeated cursor ends the list
  // after 2 requests, pages without rows after 10.
  while (requests < 100 && hasNextPage(store.getState())) {
    await store.getState().fetchData({ service, fetchMode: FetchMode.APPEND_DATA });
  }
  expect(requests).toBeLessThan(20);
});
