/*
 * Mounts the page of one category with the real gift store and a simulated host, and checks
 * free-coin selection, paging and scroll events. `fetchMore` takes the place of the store's own
 * request, so paging is judged by its calls. What analytics receive is read back from the host as
 * JSON.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { freeCheersAtom } from '../../app/screenValues';
import { storesReady } from '../../app/storage/persistentStore';
import { BANNER } from '../data/constants';
import { firstPages } from '../data/giftPages';
import { useVgStore } from '../data/store';
import type { GiftData, GiftingSheetCategory } from '../data/types';
import { selectedGiftAtom } from '../trayValues';
import { LoadingFooter } from './LoadingFooter';
import { Tabs } from './Tabs';

const gift = (giftId: string, inFlowCurrency: number): GiftData => ({
  giftId,
  giftName: giftId,
  inFlowCurrency,
});
/**
 * `firstPages` puts one banner entry in front, so the list reads banner, crown, rose, balloon.
 * Rose is at place 2 of the list, but its index among the gifts is 1.
 */
const [love] = firstPages({
  categories: [
    {
      category: 'LOVE',
      displayName: 'Love',
      giftList: [gift('crown', 999), gift('rose', 10), gift('balloon', 5)],
    },
  ],
  banners: [{ url: 'banner.png' }],
}) as [GiftingSheetCategory];

const place = { categoryName: 'LOVE', categoryIndex: 0, giftIndex: 2 };

const fetchMore = jest.fn(async () => {});
// The gift store outlives a test, so it goes back to its initial state before each one. The
// balance of 10 just pays for the rose, and the crown at 999 is out of reach.
beforeEach(async () => {
  jest.useFakeTimers();
  startHost('android');
  fetchMore.mockClear();
  await storesReady();
  useVgStore.setState({
    ...useVgStore.getInitialState(),
    fetchMoreGiftingSheetData: fetchMore,
    inflowBalance: 10,
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Free coins are set before the render, because the first selection is tried as soon as the page
 * mounts.
 */
function open({ item = love, index = 0, hasFreeCheers = false, isForGoals = false } = {}) {
  const values = createStore();
  values.set(freeCheersAtom, hasFreeCheers);
  render(
    <Provider store={values}>
      <Tabs item={item} index={index} shouldRender isLiveGoalsSelectGift={isForGoals} />
    </Provider>,
  );
  return { values, list: screen.UNSAFE_getByType(FlatList) };
}
const events = () =>
  host.argsOf('LiveStream.trackEvent').map(([json]) => JSON.parse(json as string));

// The cut list holds the banner and the crown. The banner has a price of 0, so it would be
// selected if it were not passed over. The second page selects nothing, as only index 0 may.
test.each([
  ['the first page', {}, 'rose'],
  ['another page', { index: 1 }, undefined],
  [
    'a user who can pay for nothing',
    { item: { ...love, giftList: love.giftList.slice(0, 2) } },
    undefined,
  ],
])('free coins select a gift: %s', (_, page, selected) => {
  const { values } = open({ ...page, hasFreeCheers: true });
  expect(values.get(selectedGiftAtom)?.giftId).toBe(selected);
  // Position 1 is list place 2 less the one banner entry. Where nothing is selected, no event may
  // go out.
  expect(events().map((event) => event.gift_position)).toEqual(selected ? [1] : []);
});

test.each([
  ['the first one that they pay for', null, 'rose'],
  ['none, if the user has chosen by then', 'balloon', 'balloon'],
])(
  'on the first visit free coins select a gift when they are counted: %s',
  (_, chosen, selected) => {
    // With no coins the attempt at mounting finds nothing. Setting the balance later is what sets
    // off the second attempt.
    useVgStore.setState({ inflowBalance: 0 });
    const { values } = open({ hasFreeCheers: true });
    expect(values.get(selectedGiftAtom)).toBeNull();
    // 50 coins would pay for the rose, which comes first in the list, so a kept balloon shows that
    // the user's choice is respected.
    if (chosen) act(() => values.set(selectedGiftAtom, { ...gift(chosen, 5), ...place }));
    act(() => useVgStore.getState().setInflowBalance(50));
    expect(values.get(selectedGiftAtom)?.giftId).toBe(selected);
  },
);

test.each([
  ['the tray', false, BANNER],
  ['the choice for a live goal', true, 'crown'],
])('%s begins with its first banner or gift', (_, isForGoals, first) => {
  expect(open({ isForGoals }).list.props.data[0].giftId).toBe(first);
});

// The end is reached once, while another request is running. The list has to remember it and ask
// as soon as the loading ends, since no second event comes.
test('near its end a list asks for more, when it is its turn', () => {
  const { list } = open();
  act(() => useVgStore.setState({ fetchMoreLoading: true }));
  fireEvent(list, 'endReached');
  expect(fetchMore).not.toHaveBeenCalled();
  act(() => useVgStore.setState({ fetchMoreLoading: false }));
  expect(fetchMore.mock.calls).toEqual([
    [expect.objectContaining({ category: 'LOVE', pageNo: 1, index: 0, isFeedVg: false })],
  ]);
});

// The spinner comes and goes inside a footer of fixed height. A height above 0 is checked too, as
// two missing or zero heights would also be equal.
test('a list keeps its length while it waits, or it would ask again after each failure', () => {
  open();
  const footer = screen.UNSAFE_getByType(LoadingFooter);
  const height = () => StyleSheet.flatten(footer.findByType(View).props.style).height;
  const atRest = height();
  act(() => useVgStore.setState({ fetchMoreLoading: true }));
  expect(footer.findAllByType(ActivityIndicator)).toHaveLength(1);
  expect(height()).toBe(atRest);
  expect(atRest).toBeGreaterThan(0);
});

// The first has run out of pages. The second still has `pageNo` 1, but a sale is complete from the
// start.
test.each([
  { ...love, pageNo: -1 },
  { ...love, category: 'FLASH_SALE' },
])('the list that is whole asks for nothing', (item) => {
  const { list } = open({ item });
  fireEvent(list, 'endReached');
  expect(fetchMore).not.toHaveBeenCalled();
});

test('tells where a scroll has ended, without the banners', () => {
  const { list } = open();
  const show = (...places: number[]) =>
    fireEvent(list, 'viewableItemsChanged', {
      viewableItems: places.map((index) => ({ index })),
    });
  // Replaced after 1400 ms, this view is taken as passing and leaves no event of its own.
  show(4, 5, 6, 7);
  act(() => jest.advanceTimersByTime(1400));
  // Rests long enough to count. The move starts from the opening view, whose first gift is at
  // place 1 behind the banner and so counts as 2, and ends at place 11, counted as 12.
  show(9, 8, 10, 11);
  act(() => jest.advanceTimersByTime(1500));
  // Place 0 is the banner, which leaves three gifts. On the way up the ends swap: from the last
  // gift before, 12, to the first one now, 2.
  show(0, 1, 2, 3);
  act(() => jest.advanceTimersByTime(1500));
  expect(events()).toMatchObject([
    { numberOfGiftsVisible: 4, firstPositionPreScroll: 2, lastPositionPostScroll: 12 },
    { numberOfGiftsVisible: 3, firstPositionPreScroll: 12, lastPositionPostScroll: 2 },
  ]);
});
