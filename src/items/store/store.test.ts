/*
 * Runs the store's two loading actions against a replaced getStoreItems, whose answers are queued
 * in the order of the calls. Before each test a catalogue is loaded with "frames" holding one gift
 * and "bubbles" none, both due for page 1. The tests share one store, so that first load also
 * overwrites what the test before has left.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ZubiStoreService } from './service';
import { useZubiStore } from './store';
import type { StoreCategoryPage, StoreGift } from './types';

const getStoreItems = jest.spyOn(ZubiStoreService, 'getStoreItems');
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

const gifts = (...names: string[]): StoreGift[] =>
  names.map((name) => ({ giftId: name, giftName: name, inFlowCurrency: 1 }));
const category = (key: string, giftList?: StoreGift[]): StoreCategoryPage => ({
  category: key,
  displayName: key,
  giftList,
});
const answer = (...categories: StoreCategoryPage[]) =>
  getStoreItems.mockResolvedValueOnce({ data: { categories } });

/** An answer that comes when the test says so. */
function lateAnswer() {
  // Replaced as soon as the promise is made, whose executor runs at once; the caller can then
  // settle it at will.
  let come = (_: Awaited<ReturnType<typeof ZubiStoreService.getStoreItems>>) => {};
  getStoreItems.mockReturnValueOnce(
    new Promise((resolve) => {
      come = resolve;
    }),
  );
  return (...categories: StoreCategoryPage[]) => come({ data: { categories } });
}

/**
 * Good for its actions only: set puts a new state object in place, so data has to be read through
 * getState again, as shown does.
 */
const store = useZubiStore.getState();
const shown = (index = 0) => useZubiStore.getState().storeItemsData?.[index];
const namesOf = (index = 0) => shown(index)?.giftList.map(({ giftId }) => giftId);
/**
 * Reads pageNo at each call, so calls in a row move on by themselves.
 */
const more = (index = 0) =>
  store.fetchMoreStoreItemsData({
    category: shown(index)?.category ?? '',
    pageNo: shown(index)?.pageNo ?? 0,
    index,
  });

beforeEach(async () => {
  // Drops queued answers as well as calls, so that none slips into the next test.
  getStoreItems.mockReset();
  report.mockClear();
  answer(category('frames', gifts('a')), category('bubbles'));
  await store.fetchStoreItemsData();
});

// The frames' pageNo goes 1, 2, 3, 4 and then -1: an empty list still counts up, and only a
// missing giftList ends the category. The fifth call for frames therefore sends nothing.
test('each category goes on page by page, past an empty one, until none comes', async () => {
  answer(category('frames', gifts('b')));
  await more();
  answer(category('frames', []));
  await more();
  answer(category('frames', gifts('c')));
  await more();
  answer(category('frames'));
  await more();
  await more();
  answer(category('bubbles', gifts('z')));
  await more(1);
  // The leading {} is the catalogue load in beforeEach.
  expect(getStoreItems.mock.calls.map(([request]) => request)).toEqual([
    {},
    ...[1, 2, 3, 4].map((pageNo) => ({ category: 'frames', pageNo })),
    { category: 'bubbles', pageNo: 1 },
  ]);
  expect([namesOf(), namesOf(1)]).toEqual([['a', 'b', 'c'], ['z']]);
});

test('a page that was asked for before the catalogue came anew has no place in it', async () => {
  const answerPage = lateAnswer();
  const page = more();
  // The categories swap places, so a late page put in by its index alone would land in bubbles.
  answer(category('bubbles', gifts('y')), category('frames', gifts('x')));
  await store.fetchStoreItemsData();
  answerPage(category('frames', gifts('b')));
  await page;
  expect([namesOf(), namesOf(1)]).toEqual([['y'], ['x']]);
  // And nothing keeps the next one from coming.
  answer(category('bubbles', gifts('z')));
  await more();
  expect(namesOf()).toEqual(['y', 'z']);
});

// The older load carries a smaller number than newest when its answer comes, and is dropped.
test('of two catalogues the one asked for last is shown, whichever comes last', async () => {
  const answerOld = lateAnswer();
  const old = store.fetchStoreItemsData();
  answer(category('frames', gifts('new')));
  await store.fetchStoreItemsData();
  answerOld(category('frames', gifts('old')));
  await old;
  expect(namesOf()).toEqual(['new']);
});

test('an answer without data is a failure, and one without categories an empty store', async () => {
  // Reading categories of undefined throws inside the try, so the catalogue from beforeEach stays.
  getStoreItems.mockResolvedValueOnce({} as never);
  await store.fetchStoreItemsData();
  expect(useZubiStore.getState()).toMatchObject({ error: true, loading: false });
  expect(namesOf()).toEqual(['a']);
  expect(report).toHaveBeenCalledTimes(1);
  getStoreItems.mockResolvedValueOnce({ data: {} });
  await store.fetchStoreItemsData();
  expect(useZubiStore.getState()).toMatchObject({ error: false, storeItemsData: [] });
});
