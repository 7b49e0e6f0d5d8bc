/*
 * Renders the list over a scripted service and checks which offsets it asks for and which rows it
 * shows. The service keeps each request and answers it with the page of the same position, while
 * the store handed back lets a test change the filter or the rows from outside. The first tests
 * fire the end and refresh events by hand. Those for a phone report sizes and scroll positions
 * instead, so that the list itself finds out when it needs more.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, RefreshControl, ScrollView, Text } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { InfiniteList, type InfiniteListProps } from './InfiniteList';
import {
  createListStore,
  type ListStorePage,
  type ListStoreRequest,
  type ListStoreService,
} from './listStore';
import { Provider } from './Provider';

interface Gift {
  id: number;
  sender: string;
}
const gifts = (...ids: number[]): Gift[] => ids.map((id) => ({ id, sender: 'Asha' }));
const drawRow = jest.fn(({ item }: { item: Gift }) => <Text>{`${item.sender} ${item.id}`}</Text>);
const keyOf = ({ id }: Gift) => String(id);

beforeEach(() => {
  // The mock is shared by all tests, so its calls would otherwise pile up from one to the next.
  drawRow.mockClear();
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
});

/** The list over a server that gives one of these pages per request, and then can't be reached. */
async function open(
  pages: (ListStorePage<Gift> | Promise<ListStorePage<Gift>> | Error)[],
  props: Partial<InfiniteListProps<Gift, unknown>> = {},
) {
  const store = createListStore();
  const requests: ListStoreRequest[] = [];
  const service: ListStoreService<Gift> = async (request) => {
    // push returns the new length, so the first request gets page 0, the second page 1. A page
    // given as a promise keeps its request open until the test settles it.
    const page = pages[requests.push(request) - 1];
    if (page instanceof Error) throw page;
    if (!page) {
      // The failure takes 150 ms, so under fake timers it comes only once a test has moved the
      // clock that far.
      await new Promise((resolve) => setTimeout(resolve, 150));
      throw new Error('offline');
    }
    return page;
  };
  render(
    <Provider createStore={() => store}>
      <InfiniteList service={service} renderItem={drawRow} getItemKey={keyOf} {...props} />
    </Provider>,
  );
  // Lets the answer to the first request arrive and be drawn before the test goes on.
  await act(async () => {});
  return { store: store.getState(), offsets: () => requests.map(({ offset }) => offset) };
}

const rows = () => screen.queryAllByText(/Asha/).map(({ props }) => props.children);
/**
 * The event climbs from the row to the nearest handler above it, so the row "Asha 1" must be on
 * screen.
 */
const reachEnd = () => act(async () => fireEvent(screen.getByText('Asha 1'), 'endReached'));
const pullDown = () => act(async () => fireEvent(screen.getByText('Asha 1'), 'refresh'));
const showsMoreComing = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;

test('loads pages to the end, and starts over when pulled down', async () => {
  const refreshCallback = jest.fn();
  const { offsets } = await open(
    [
      { data: gifts(1, 2), offset: 2 },
      { data: gifts(3), offset: -1 },
      { data: gifts(1), offset: 0 },
    ],
    { refreshCallback },
  );
  expect(showsMoreComing()).toBe(true);
  await reachEnd();
  expect(rows()).toEqual(['Asha 1', 'Asha 2', 'Asha 3']);
  expect(showsMoreComing()).toBe(false);
  // The second page came with offset -1, which means that nothing follows, so this adds no
  // request.
  await reachEnd();
  // Two pages have come by now, but the callback has run only once; the pull below brings the
  // second call.
  expect(refreshCallback).toHaveBeenCalledTimes(1);
  await pullDown();
  await reachEnd();
  expect(rows()).toEqual(['Asha 1']);
  // The page after the pull came with offset 0, and reaching the end then asked for nothing: 0
  // closes the list as -1 does.
  expect(offsets()).toEqual([undefined, 2, undefined]);
  expect(refreshCallback).toHaveBeenCalledTimes(2);
});

test('a failed first page gives way to a retry', async () => {
  const { offsets } = await open([
    { data: gifts(1), offset: 1 },
    new Error('away'),
    { data: gifts(1, 2) },
  ]);
  await pullDown();
  expect(rows()).toEqual([]);
  fireEvent.press(screen.getByText('Refresh'));
  // The press is answered at once, although the list knows where it was.
  expect(screen.queryByText('Refresh')).toBeNull();
  await act(async () => {});
  expect(rows()).toEqual(['Asha 1', 'Asha 2']);
  // Both the pull and the retry start from the beginning, without the offset 1 that the first page
  // had given.
  expect(offsets()).toEqual([undefined, undefined, undefined]);
});

test('another filter loads the list anew; the same one again changes nothing', async () => {
  const { store, offsets } = await open([
    { data: gifts(1), offset: 1 },
    { data: gifts(1, 2), offset: 2 },
    { data: gifts(3) },
  ]);
  act(() => store.setCurrentFilter({ id: 'MEN', name: 'Men' }));
  // The old rows go at once, before the answer for the new filter is in.
  expect(rows()).toEqual([]);
  await act(async () => {});
  expect(rows()).toEqual(['Asha 1', 'Asha 2']);
  // An equal filter in a new object: filters count as the same by their content, not by identity.
  // A reload here would have used up the third page without an offset, instead of with 2.
  act(() => store.setCurrentFilter({ id: 'MEN', name: 'Men' }));
  await reachEnd();
  expect(rows()).toEqual(['Asha 1', 'Asha 2', 'Asha 3']);
  expect(offsets()).toEqual([undefined, undefined, 2]);
});

test('an empty list says so, in its own words or with the component of the screen', async () => {
  // A page with neither rows nor an offset is a valid answer: an empty list with nothing to
  // follow.
  await open([{}]);
  expect(screen.getByText('No data')).toBeOnTheScreen();
  // The screen queries follow the latest render, so the first list needn't be unmounted.
  await open([{}], {
    noDataText: 'unused',
    ListEmptyComponent: <Text>Be the first</Text>,
    renderListHeader: () => <Text>Supporters</Text>,
  });
  expect(screen.getByText('Be the first')).toBeOnTheScreen();
  expect(screen.getByText('Supporters')).toBeOnTheScreen();
  expect(screen.queryByText('unused')).toBeNull();
});

test('a change of one row among a thousand draws that row', async () => {
  const thousand = gifts(...Array.from({ length: 1000 }, (_, i) => i + 1));
  const { store } = await open([{ data: thousand }]);
  // Makes sure that several rows are drawn, or the single draw expected below would prove little.
  expect(rows().length).toBeGreaterThan(5);
  drawRow.mockClear();
  // Only row 3 becomes a new object; the other 999 stay the same objects as before.
  const changed = thousand.map((gift) => (gift.id === 3 ? { id: 3, sender: 'Asha K' } : gift));
  act(() => store.setData(changed));
  expect(drawRow.mock.calls).toEqual([[{ item: { id: 3, sender: 'Asha K' }, index: 2 }]]);
});

describe('on a phone that shows ten rows', () => {
  const ROW = 70;
  beforeEach(() => jest.useFakeTimers());
  // This also gives console.error back, which one test silences. The report is mocked anew before
  // each test.
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  /** Tells the platform's list what is where, as often as the list answers with something new. */
  async function settle(scrolledRows = 0) {
    // Ten rounds of 100 ms make one second, enough for a failure after 150 ms and for several
    // pages in a row, each of which changes the layout to report.
    for (let round = 0; round < 10; round += 1) {
      const shown = screen.queryAllByText(/^Asha/);
      const [first] = shown;
      // Without a row there is nothing to measure, so an empty list gets no layout or scroll
      // events at all.
      if (!first) return;
      const window = { x: 0, y: 0, width: 390, height: 10 * ROW };
      // The content grows by the footer's height: 110 with the retry button, 68 with the spinner.
      const footer = screen.queryByText('Refresh') ? 110 : showsMoreComing() ? 68 : 0;
      // Some lists fill the screen even with few rows, and so keep their length.
      const length = Math.max(shown.length * ROW + footer, window.height);
      await act(async () => {
        shown.forEach((row, i) => {
          const layout = { x: 0, y: i * ROW, width: 390, height: ROW };
          fireEvent(row, 'layout', { nativeEvent: { layout } });
        });
        const list = screen.UNSAFE_getByType(ScrollView);
        fireEvent(list, 'layout', { nativeEvent: { layout: window } });
        fireEvent(list, 'contentSizeChange', 390, length);
        fireEvent.scroll(list, {
          nativeEvent: {
            contentOffset: { x: 0, y: scrolledRows * ROW },
            contentSize: { width: 390, height: length },
            layoutMeasurement: window,
          },
        });
        // Gives the list's delayed updates and the service's timer their time within the same act.
        jest.advanceTimersByTime(100);
      });
    }
  }
  const many = (first: number, count = 20) =>
    gifts(...Array.from({ length: count }, (_, i) => first + i));

  // Twenty rows are 1400 points, two screens. The end is out of sight until settle(10) scrolls by
  // 700, where the window of 700 reaches the last row.
  const FIRST: ListStorePage<Gift> = { data: many(1), offset: 20 };

  test('short and empty pages follow each other until it is full', async () => {
    const { offsets } = await open([
      { offset: 1 },
      { data: gifts(1, 2), offset: 2 },
      { offset: 4 },
      { data: gifts(3), offset: 5 },
      { data: many(4), offset: 24 },
    ]);
    await settle();
    // Three rows fill only 210 of 700 points, so the list goes on. With twenty more it is full,
    // and offset 24 is not asked for.
    expect(offsets()).toEqual([undefined, 1, 2, 4, 5]);
  });

  test('a server that gives the same rows for every cursor is not asked for ever', async () => {
    // Rows with equal keys, of which React complains.
    jest.spyOn(console, 'error').mockImplementation();
    // Eight rows take 560 of 700 points, which gives the list a reason to ask again. Twenty pages
    // are at hand, so a list that never stopped would show in the offsets.
    const pages = Array.from({ length: 20 }, (_, i) => ({ data: many(1, 8), offset: i + 1 }));
    const { offsets } = await open(pages);
    await settle();
    expect(offsets()).toEqual([undefined, 1]);
  });

  test('whoever comes to the end during a refresh gets the next page after it', async () => {
    // Replaced by the promise's own resolver as soon as the promise is made, so the test can
    // choose when the refresh ends.
    let answer = (_page: ListStorePage<Gift>) => {};
    const refreshed = new Promise<ListStorePage<Gift>>((resolve) => {
      answer = resolve;
    });
    const { offsets } = await open([FIRST, refreshed, { data: many(21) }]);
    await settle();
    await pullDown();
    await settle(10);
    // The end has been reached, but the request for offset 20 waits for the open refresh.
    expect(offsets()).toEqual([undefined, undefined]);
    const isTurning = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
    expect(isTurning()).toBe(true);
    await act(async () => answer(FIRST));
    expect(isTurning()).toBe(false);
    // The page follows without another scroll event: the list has kept in mind that its end was
    // reached.
    expect(offsets()).toEqual([undefined, undefined, 20]);
  });

  test('when the owner has taken all rows away, the next page is on its way', async () => {
    // The second page never arrives, so the test sees the list while it is still waiting.
    const { store, offsets } = await open([FIRST, new Promise(() => {})]);
    await settle();
    act(() => store.setData([]));
    expect(offsets()).toEqual([undefined, 20]);
    expect(screen.queryByText('No data')).toBeNull();
  });

  test('offline at the end it keeps its rows, and asks again only for a person', async () => {
    const { offsets } = await open([FIRST]);
    const askedAgain = () => offsets().filter((offset) => offset === 20).length;
    await settle();
    await settle(10);
    expect(rows()).toHaveLength(20);
    // The request fails in the second round, and the remaining rounds at the end of the list bring
    // no new one.
    expect(askedAgain()).toBe(1);
    fireEvent.press(screen.getByText('Refresh'));
    await settle(10);
    expect(askedAgain()).toBe(2);
    // The drag tells the list that a person is scrolling. It then leaves the end and comes back,
    // which earns a third request.
    fireEvent(screen.getByText('Asha 20'), 'scrollBeginDrag');
    await settle(0);
    await settle(10);
    expect(askedAgain()).toBe(3);
  });

  test.each([
    ['has a next page but shows only the first', { fetchOnEndReached: false }, FIRST],
    [
      'comes without rows, and shows only the first page',
      { fetchOnEndReached: false },
      { offset: 1 },
    ],
    ['has no next page', {}, { data: many(1), offset: -1 }],
  ])('asks for nothing more when it %s', async (_, props, page) => {
    const { offsets } = await open([page], props);
    // For the page without rows both calls return at once; there the request made while opening is
    // the whole check.
    await settle();
    await settle(10);
    expect(offsets()).toEqual([undefined]);
    expect(showsMoreComing()).toBe(false);
  });
});
