/*
 * Renders TabsContainer with a fresh jotai store and three categories, then scrolls, presses and
 * unmounts it as a user would. The checks cover the theme hint and its stored count, the events
 * for categories, the scroll to a default category, the reset on closing, and how much is drawn
 * again on a choice. The vg store and AsyncStorage outlive a test, so beforeEach sets both anew.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { Dimensions, ScrollView } from 'react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { storesReady } from '../../app/storage/persistentStore';
import { firstPages } from '../data/giftPages';
import { useVgStore } from '../data/store';
import type { GiftCategory, GiftData } from '../data/types';
import * as nextPage from '../grid/useNextPage';
import * as tileMark from '../tile/tileMark';
import { selectedGiftAtom } from '../trayValues';
import { currentCategoryAtom } from './currentCategoryAtom';
import { TabsContainer } from './TabsContainer';

const COUNT = '@themed-gift-onboarding';
const HINT = 'Tap for more themes';
const { width } = Dimensions.get('window');
/**
 * Sits on the prototype, so it records the calls of every ScrollView, whichever component holds
 * it.
 */
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');

const gifts = (...ids: string[]): GiftData[] => ids.map((giftId) => ({ giftId, giftName: giftId }));
const [bouquet] = gifts('bouquet') as [GiftData];
/**
 * The only category with themes: its second gift, at index 1, has a themed one below it.
 */
const love = {
  category: 'LOVE',
  displayName: 'Love',
  giftList: [...gifts('rose'), { ...bouquet, themedSubGifts: gifts('tulip') }],
};
const party = { category: 'PARTY', displayName: 'Party', giftList: gifts('cake', 'balloon') };
const luxury = { category: 'LUXURY', displayName: 'Luxury', giftList: gifts('yacht') };

beforeEach(async () => {
  startHost('android');
  // A count of 5 means that no hint is due; tests that want one store a lower count or none.
  await AsyncStorage.setItem(COUNT, '5');
  await storesReady();
  // setState merges, so the initial state is spread in first to undo what an earlier test has set.
  useVgStore.setState({
    ...useVgStore.getInitialState(),
    isThemedGiftsEnabled: true,
    giftingSheetData: firstPages({ categories: [love, party, luxury] }),
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Hands out the jotai store, so that a test can read the atoms, even after unmounting.
 */
async function open() {
  const values = createStore();
  const { unmount } = render(
    <Provider store={values}>
      <TabsContainer />
    </Provider>,
  );
  // Lets pending promises settle, such as the read of the onboarding count, before the test looks
  // at the screen.
  await act(async () => {});
  return { values, unmount };
}

/**
 * Takes the first list of that direction that listens to scrolling: horizontal for the pages,
 * vertical for the gifts of a page.
 */
const scrollView = (isHorizontal: boolean) =>
  screen
    .UNSAFE_getAllByType(ScrollView)
    .find(({ props }) => Boolean(props.horizontal) === isHorizontal && props.onScroll);

function scroll(isHorizontal: boolean, x: number, y = 0) {
  const list = scrollView(isHorizontal) as ReturnType<typeof screen.getByText>;
  // As wide as three pages, one for each of the usual categories.
  const size = { width: 3 * width, height: 900 };
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x, y },
      layoutMeasurement: { width, height: 300 },
      contentSize: size,
    },
  });
}
const scrollToPage = (page: number) => scroll(true, page * width);

// The pages visited are Love, Party and Love again, so a due hint shows, hides and shows. The
// count grows by one on an opening that hints, 4 to 5, and then stays at 5.
test.each([
  ['the very first opening', null, [true, false, true], '1'],
  ['the fifth opening', '4', [true, false, true], '5'],
  ['any later opening', '5', [false, false, false], '5'],
])('%s: hints on pages that have themes', async (_, stored, hints, after) => {
  if (stored) await AsyncStorage.setItem(COUNT, stored);
  else await AsyncStorage.removeItem(COUNT);
  await open();
  const seen = [0, 1, 0].map((page) => {
    scrollToPage(page);
    return screen.queryByText(HINT) !== null;
  });
  expect(seen).toEqual(hints);
  expect(await AsyncStorage.getItem(COUNT)).toBe(after);
});

// Party alone has no themes, so the effect for the page hides the hint; the effect for the count
// runs after it and shows it again.
test('the very first opening hints at themes even where the page has none', async () => {
  useVgStore.setState({ giftingSheetData: firstPages({ categories: [party] }) });
  await AsyncStorage.removeItem(COUNT);
  await open();
  expect(screen.getByText(HINT)).toBeOnTheScreen();
});

test('a device that cannot be read hints at nothing, and keeps its count', async () => {
  // Only the next read fails, so the getItem at the end of the test sees what is really stored.
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('disk'));
  await open();
  expect(screen.queryByText(HINT)).toBeNull();
  expect(await AsyncStorage.getItem(COUNT)).toBe('5');
});

test('scrolled away, the hint does not come back with more gifts', async () => {
  await AsyncStorage.setItem(COUNT, '1');
  await open();
  expect(screen.getByText(HINT)).toBeOnTheScreen();
  scroll(false, 0, 9);
  // Same category and same tab, only one gift more: the effect that shows the hint depends on tab
  // and count, so it does not run again.
  const longer = { ...love, giftList: [...love.giftList, ...gifts('kite')] };
  act(() => useVgStore.setState({ giftingSheetData: firstPages({ categories: [longer] }) }));
  expect(screen.queryByText(HINT)).toBeNull();
});

test('tells of each category that the user turns to, but not of the first', async () => {
  await open();
  // The page changes at the halfway point: 0.4 still counts as page 0 and 0.6 as page 1. The way
  // there and back thus gives two events, and the repeated positions add none.
  for (const page of [0, 0.4, 0.6, 1, 0.4, 0]) scrollToPage(page);
  const events = host.argsOf('LiveStream.trackEvent').map(([json]) => JSON.parse(json as string));
  expect(events.map((event) => [event.eventId, event.gift_category_name])).toEqual([
    [941, 'PARTY'],
    [941, 'LOVE'],
  ]);
});

// LUXURY is at index 2, so the pager scrolls by two widths. LOVE is the first page already and
// GONE is not in the list, so neither scrolls.
test.each([
  ['LUXURY', 2],
  ['LOVE', null],
  ['GONE', null],
])('opens on the category %s', async (defaultCategory, page) => {
  jest.useFakeTimers();
  await open();
  // Drops the calls made while opening, so that only the scroll to the default category is
  // compared.
  scrollTo.mockClear();
  act(() => useVgStore.setState({ defaultCategory }));
  // Just as long as CategoryPages waits before it scrolls.
  act(() => jest.advanceTimersByTime(300));
  expect(scrollTo.mock.calls).toEqual(page === null ? [] : [[{ x: page * width, animated: true }]]);
});

test('begins anew when it has been closed', async () => {
  useVgStore.setState({ defaultCategory: 'LUXURY' });
  const { values, unmount } = await open();
  // Moves the atom off 0 first; otherwise the 0 after unmounting would prove nothing.
  scrollToPage(1);
  unmount();
  expect(values.get(currentCategoryAtom)).toBe(0);
  expect(useVgStore.getState().defaultCategory).toBeNull();
});

test('choosing one of 200 gifts draws two tiles again, and nothing above them', async () => {
  const many: GiftCategory = {
    ...love,
    giftList: gifts(...Array.from({ length: 200 }, (_, place) => `gift ${place}`)),
  };
  useVgStore.setState({ giftingSheetData: firstPages({ categories: [many] }) });
  const { values } = await open();
  // With one gift chosen beforehand, the second press changes two tiles: the one that loses the
  // mark and the one that gets it.
  fireEvent.press(screen.getByText('gift 1'));

  // The spies start after the first press, so they count only what the second one draws.
  // borderColor stands for a tile drawn, useNextPage for a grid.
  const tiles = jest.spyOn(tileMark, 'borderColor');
  const grids = jest.spyOn(nextPage, 'useNextPage');
  fireEvent.press(screen.getByText('gift 7'));
  expect(values.get(selectedGiftAtom)?.giftId).toBe('gift 7');
  expect(tiles).toHaveBeenCalledTimes(2);
  expect(grids).not.toHaveBeenCalled();
});
