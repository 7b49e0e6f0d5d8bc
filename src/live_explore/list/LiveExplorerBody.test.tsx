/*
 * Opens the 'Live explore' page in the simulated host and checks when its list asks for cards,
 * what it draws and which cards it reports as seen. `open` puts a queue of answers in place of the
 * feed request. Scrolling is played by firing the list's events by hand, since nothing is laid out
 * on a real screen here. `settle` lets requests and renders finish before the outcome is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, FlatList, StyleSheet, Text, View } from 'react-native';
import { traffic } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { EventModule } from '../../app/analytics/EventModule';
import { cardHeight } from '../constants';
import { LiveExploreService } from '../service';
import type { ExploreCard } from '../types';

// Jest lifts this call above the imports. Its factory may use an outer name only if that begins
// with "mock", in either case, and a function declaration exists early enough for it.
jest.mock('../cards/LiveStreamCard', () => ({ LiveStreamCard: MockCard }));
function MockCard({ data }: { data: ExploreCard }) {
  return <Text>{data.cardId}</Text>;
}

const list = () => screen.UNSAFE_getByType(FlatList);
const scroll = async (event: string, nativeEvent = {}) => {
  fireEvent(list(), event, { nativeEvent });
  await settle();
};
const cards = () => screen.queryAllByText(/^card-/).map(({ props }) => props.children);
const feed = (...ids: number[]) => ({
  data: {
    cards: ids.map(
      (id): ExploreCard => ({
        cardId: `card-${id}`,
        cardType: 'LIVESTREAM_CARD',
        cardItems: [{ itemId: `live-${id}` }],
      }),
    ),
  },
});

/** The page on a server that answers so, one after the other, and then with nothing new. */
async function open(...answers: (ReturnType<typeof feed> | Error)[]) {
  const fetchCards = jest.spyOn(LiveExploreService, 'fetchLiveExplore');
  fetchCards.mockImplementation(async () => {
    const answer = answers.shift() ?? feed();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  await openScreen('Live explore');
  // The request of the opening counts too, so a single further page makes two.
  return { requests: () => fetchCards.mock.calls.length };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['brought nothing new', feed(1)],
  ['failed', new Error('offline')],
])('after a page that %s only the next drag asks again', async (_, answer) => {
  const { requests } = await open(feed(1, 2), answer, feed(3));
  await scroll('endReached');
  expect(requests()).toBe(2);
  // Reaching the end again without a drag must not repeat the request, or a feed with nothing new
  // would be asked over and over.
  await scroll('endReached');
  expect(requests()).toBe(2);

  // The last row is in view already.
  const viewableItems = [{ index: 1, item: list().props.data[1] }];
  act(() => list().props.onViewableItemsChanged({ viewableItems, changed: [] }));
  expect(requests()).toBe(2);
  // The drag lifts the hold, and the third answer adds card 3.
  await scroll('scrollBeginDrag');
  expect(cards()).toEqual(['card-1', 'card-2', 'card-3']);
});

test('a refresh asks for the next page again, though the cards are the same', async () => {
  // In order: the opening, a page that fails, the refresh and the page after it. The test reports
  // no rows after the refresh, so that last page is asked for only if the refresh lifts the
  // failure and the last row still counts as in view.
  await open(feed(1, 2), new Error('offline'), feed(1, 2), feed(3));
  const viewableItems = [{ index: 1, item: list().props.data[1] }];
  act(() => list().props.onViewableItemsChanged({ viewableItems, changed: [] }));
  await settle();
  expect(cards()).toEqual(['card-1', 'card-2']);
  act(() => void list().props.onRefresh());
  await settle();
  expect(cards()).toEqual(['card-1', 'card-2', 'card-3']);
});

test('a card of an unknown kind keeps its cell', async () => {
  const answer = feed(1, 2, 3);
  Object.assign(answer.data.cards[1] as ExploreCard, { cardType: 'GAME_CARD' });
  await open(answer);
  expect(cards()).toEqual(['card-1', 'card-3']);
  // Cells are found by their height. Three of them for two drawn cards show that the unknown one
  // still takes up its place, so card 3 doesn't move into it.
  const cells = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => StyleSheet.flatten(props.style)?.height === cardHeight);
  expect(cells).toHaveLength(3);
});

test('cards count as seen when the scrolling that showed them ends, and not those of an old list', async () => {
  const trackEvent = jest.spyOn(EventModule, 'trackEventV2');
  const seen = () => trackEvent.mock.calls.map(([{ cardPosition }]) => cardPosition);
  await open(feed(0, 1, 2, 3, 4, 5, 6, 7, 8, 9), feed(10, 11, 12, 13, 14, 15, 16, 17));
  // Forgets what the opening has tracked, so that only the scrolling below counts.
  trackEvent.mockClear();
  const show = (index: number) =>
    list().props.onViewableItemsChanged({
      viewableItems: [],
      changed: [{ index, isViewable: true }],
    });

  show(6);
  // Let go at speed, the list rolls on, so nothing counts until the momentum ends; then 6 and 7
  // count together. At a speed of 0 no momentum follows, and the end of the drag is enough, as for
  // 8.
  await scroll('scrollEndDrag', { velocity: { x: 0, y: 2 } });
  expect(seen()).toEqual([]);
  show(7);
  await scroll('momentumScrollEnd');
  expect(seen()).toEqual(['P6', 'P7']);
  show(8);
  await scroll('scrollEndDrag', { velocity: { x: 0, y: 0 } });
  expect(seen()).toEqual(['P6', 'P7', 'P8']);

  trackEvent.mockClear();
  act(() => void list().props.onRefresh());
  // Comes while the refresh is still running and so belongs to the old list. The new list has a
  // card at 7 as well, which must not count for it; only its first six do.
  show(7);
  await settle();
  await scroll('momentumScrollEnd');
  expect(seen()).toEqual(['P0', 'P1', 'P2', 'P3', 'P4', 'P5']);
});

test('what the viewer has seen is asked after every two minutes, but not while the phone is locked', async () => {
  const timers = jest.spyOn(globalThis, 'setInterval');
  await openScreen('Live explore');
  // The timer's function is picked out by its interval and called by hand, so the test needn't
  // wait two minutes.
  const [tick] = timers.mock.calls.find(([, interval]) => interval === 120_000) as [() => void];
  const syncs = () => traffic.filter(({ path }) => /cards\/sync/.test(path)).length;
  for (const [state, expected] of [
    ['background', 0],
    ['active', 1],
  ] as const) {
    AppState.currentState = state;
    tick();
    await settle();
    // The count runs on through the loop: no sync from the tick in the background, then one from
    // the tick in front.
    expect(syncs()).toBe(expected);
  }
});

test('cards that arrive when the page is closed count as nothing', async () => {
  const trackEvent = jest.spyOn(EventModule, 'trackEventV2');
  // Replaced by the resolver of the held request, so that the cards can arrive after the page has
  // been closed.
  let arrive = (_: ReturnType<typeof feed>) => {};
  jest.spyOn(LiveExploreService, 'fetchLiveExplore').mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  await openScreen('Live explore');
  fireEvent.press(screen.getAllByLabelText('Close')[0] as never);
  await settle();
  // Closing may track events of its own; from here on only the late cards could cause any.
  trackEvent.mockClear();
  arrive(feed(1, 2));
  await settle();
  expect(trackEvent).not.toHaveBeenCalled();
  expect(trackedEvents(1188).map(({ type }) => type)).toEqual(['Opened']);
});
