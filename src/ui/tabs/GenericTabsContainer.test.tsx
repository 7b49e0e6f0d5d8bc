/*
 * Drives the tab container with made-up scroll, layout and press events, and checks four things:
 * the tab in view, the settled tab, the pages drawn and the calls to `scrollTo`. The test renderer
 * doesn't scroll by itself, so a call to `scrollTo` moves nothing until the test sends the
 * matching event. The two tab values are read from a jotai store that `open` makes for each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider, useAtomValue } from 'jotai';
import { createRef, type ReactNode } from 'react';
import { Dimensions, ScrollView, Text } from 'react-native';
import { GenericTabsContainer, type GenericTabsContainerProps } from './GenericTabsContainer';
import { currentTabAtom, currentTabMomentumEndAtom } from './tabValues';
import type { PagerHandle } from './usePager';

interface Tab {
  key: string;
  title: string;
}
const tabs: Tab[] = ['Daily', 'Weekly', 'Monthly', 'Yearly', 'Ever'].map((title) => ({
  key: title,
  title,
}));
const renderHeader = ({ title }: { title?: string }) => <Text>{title}</Text>;
const renderTab = jest.fn(({ item }: { item: Tab }) => <Text>Top of {item.key}</Text>);
/**
 * The text has two children, "Top of " and the key, so index 1 is the key.
 */
const drawnTabs = () => screen.queryAllByText(/^Top of/).map(({ props }) => props.children[1]);

/**
 * Spies on the prototype and so sees the scroll views of the pager and of the tabs alike. Calls
 * with `x` turn pages, calls with `y` move a tab's content.
 */
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
const { width } = Dimensions.get('window');
beforeEach(() => {
  renderTab.mockClear();
  scrollTo.mockClear();
});

/** Reads where its tabs are, as screens do. */
function Screen({ children }: { children: ReactNode }) {
  useAtomValue(currentTabAtom);
  useAtomValue(currentTabMomentumEndAtom);
  return children;
}

/**
 * What `rerender` gets is laid over the first props, which stay in force unless named again. The
 * store stays the same, so the values outlive a change of props.
 */
function open(props: Partial<GenericTabsContainerProps<Tab>> = {}) {
  const values = createStore();
  const view = (changed: typeof props) => (
    <Provider store={values}>
      <Screen>
        <GenericTabsContainer
          data={tabs}
          renderHeader={renderHeader}
          renderTab={renderTab}
          {...props}
          {...changed}
        />
      </Screen>
    </Provider>
  );
  const { rerender } = render(view({}));
  return {
    rerender: (changed: typeof props) => rerender(view(changed)),
    tabInView: () => values.get(currentTabAtom),
    settledTab: () => values.get(currentTabMomentumEndAtom),
  };
}

/**
 * `page` may be a fraction: 0.5 is an offset of half a page width.
 */
const event = (page: number, pageWidth = width) => ({
  nativeEvent: {
    contentOffset: { x: page * pageWidth, y: 0 },
    layoutMeasurement: { width: pageWidth, height: 600 },
    contentSize: { width: tabs.length * pageWidth, height: 600 },
  },
});
/**
 * Events fired on a page's text climb to the nearest parent that handles them, so any page will do
 * to reach the pager.
 */
const aPage = () => screen.getAllByText(/^Top of/)[0] as ReturnType<typeof screen.getByText>;
const scroll = (page: number) => fireEvent.scroll(aPage(), event(page));
const rest = (page: number) => fireEvent(aPage(), 'momentumScrollEnd', event(page));

test('the pages follow the finger, are drawn as it comes near, and stay', () => {
  const onHorizontalSwipe = jest.fn();
  const { tabInView, settledTab } = open({ onHorizontalSwipe });
  expect(drawnTabs()).toEqual(['Daily', 'Weekly']);
  // The nearest page counts: 0.2 and 0.4 are still page 0, 0.6 to 1.4 are page 1, and 1.7 is page
  // 2. Seven events thus give two calls.
  for (const page of [0.2, 0.4, 0.6, 1, 1.4, 1.7, 2]) scroll(page);
  expect(onHorizontalSwipe.mock.calls).toEqual([
    [tabs[1], 1],
    [tabs[2], 2],
  ]);
  // The settled tab waits for the end of the momentum.
  expect([tabInView(), settledTab()]).toEqual([2, 0]);
  // The neighbour of the page in view is drawn ahead, so "Yearly" is there at page 2 and "Ever" is
  // not.
  expect(drawnTabs()).toEqual(['Daily', 'Weekly', 'Monthly', 'Yearly']);
  rest(2);
  expect(settledTab()).toBe(2);
  scroll(0);
  expect(drawnTabs()).toHaveLength(4);
  // Each of them only once.
  expect(renderTab).toHaveBeenCalledTimes(4);
});

test('a pressed title leads to its page', () => {
  const onTabClick = jest.fn();
  const { tabInView, settledTab } = open({ onTabClick });
  fireEvent.press(screen.getByText('Monthly'));
  // A press settles the tab at once, while the tab in view waits for scroll events, and none has
  // come here.
  expect([tabInView(), settledTab()]).toEqual([0, 2]);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: true });
  expect(onTabClick.mock.calls).toEqual([[tabs[2], 2]]);
});

test('a jump beyond the ends leads to the first or last page', () => {
  const ref = createRef<PagerHandle>();
  open({ ref });
  // Five tabs end at index 4, so 9 becomes 4, and -1 below becomes 0.
  ref.current?.scrollToIndex({ index: 9 });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 4 * width, animated: true });
  ref.current?.scrollToIndex({ index: -1, animated: false });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: false });
});

test('opens with the tab it is told to, once', () => {
  const onHorizontalSwipe = jest.fn();
  const { tabInView, settledTab, rerender } = open({ defaultIndex: 3, onHorizontalSwipe });
  expect(scrollTo.mock.calls).toEqual([[{ x: 3 * width, animated: false }]]);
  // Only the page in view and its neighbours on both sides are drawn. The first two tabs are left
  // out until someone comes near.
  expect(drawnTabs()).toEqual(['Monthly', 'Yearly', 'Ever']);
  expect([tabInView(), settledTab()]).toEqual([3, 3]);
  // A later `defaultIndex` moves nothing, so the number of scrolls stays at one.
  rerender({ defaultIndex: 1 });
  scroll(3);
  expect(scrollTo).toHaveBeenCalledTimes(1);
  expect(onHorizontalSwipe.mock.calls).toEqual([[tabs[3], 3]]);
});

// With five tabs the valid range is 0 to 4, so -1 and 5 lie just outside it.
test.each([-1, 0, 5])('defaultIndex %d opens the first tab', (defaultIndex) => {
  const { tabInView } = open({ defaultIndex });
  expect(tabInView()).toBe(0);
  expect(drawnTabs()).toEqual(['Daily', 'Weekly']);
});

test('tabs built anew begin at their first page', () => {
  const { rerender, tabInView, settledTab } = open();
  scroll(4);
  rest(4);
  rerender({ data: undefined });
  // While there is no data the old value stays. It goes back to 0 only when tabs are there again.
  expect(settledTab()).toBe(4);
  rerender({ data: tabs });
  expect([tabInView(), settledTab()]).toEqual([0, 0]);
});

test('tabs that open beside others leave the values to them', () => {
  const { rerender, tabInView, settledTab } = open();
  scroll(2);
  rest(2);
  // The second container shares the store with the first. If it wrote its own start on mounting,
  // both values would fall from 2 to 0.
  rerender({ customHeader: () => <GenericTabsContainer data={tabs} renderTab={renderTab} /> });
  expect([tabInView(), settledTab()]).toEqual([2, 2]);
});

test('a turned phone keeps its tab, whatever the pages show on the way', () => {
  const { tabInView } = open({ defaultIndex: 4 });
  scroll(4);
  const landscape = 2 * width;
  fireEvent(aPage(), 'layout', { nativeEvent: { layout: { width: landscape, height: 300 } } });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 4 * landscape, animated: false });
  // The wider page shows an offset between tabs before the jump to page 4 has arrived. Such events
  // must not change the tab; once page 4 has been reached, the next ones count again, as page 3
  // shows.
  fireEvent.scroll(aPage(), event(1.5, landscape));
  expect(tabInView()).toBe(4);
  fireEvent.scroll(aPage(), event(4, landscape));
  fireEvent.scroll(aPage(), event(3, landscape));
  expect(tabInView()).toBe(3);
});

test('when the tab in view is taken away, the last one left comes into view', () => {
  const { tabInView, settledTab, rerender } = open({ defaultIndex: 4 });
  rerender({ data: tabs.slice(0, 2) });
  // Index 4 no longer exists, so the last one left, 1, is used, at an offset of one page width.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: width, animated: false });
  expect([tabInView(), settledTab()]).toEqual([1, 1]);
});

test('a single tab needs no title, but a header of the screen stays', () => {
  const { rerender } = open({ data: tabs.slice(0, 1) });
  expect(screen.queryByText('Daily')).toBeNull();
  // The single tab hides only the built-in titles; a custom header is drawn all the same and gets
  // the data.
  rerender({ customHeader: ({ data }) => <Text>{data.length} in all</Text> });
  expect(screen.getByText('1 in all')).toBeOnTheScreen();
});

test('a tab shows its top when the one before it was scrolled far down', () => {
  open({ renderCollapsibleComponent: () => <Text>Introduction</Text> });
  const introduction = screen.getByText('Introduction');
  fireEvent(introduction, 'layout', { nativeEvent: { layout: { height: 150 } } });
  const scrollDown = (y: number) =>
    fireEvent.scroll(introduction, { nativeEvent: { contentOffset: { x: 0, y } } });
  // 100 is less than the introduction's height of 150, so the tab's top is still in sight and the
  // next tab needs no correction.
  scrollDown(100);
  scroll(1);
  expect(scrollTo).not.toHaveBeenCalledWith({ y: 150, animated: false });
  scrollDown(2000);
  scroll(2);
  // At 2000 the introduction has long gone. The new tab is put at 150, just past it, where its own
  // content begins.
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 150, animated: false });
});
