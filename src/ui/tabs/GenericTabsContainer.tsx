/*
 * Shows a row of tab titles over a pager, or a loading screen while there is no data. One pager
 * link joins the two: a pressed title scrolls the pages through it, and the titles built here take
 * their fading style from its offset. While pages move, the tab in view is recorded and the owner
 * told; a second shared value is set when they rest or a title is pressed. With collapsible
 * content above, everything sits in one vertical column in which the titles stick.
 */
import { useSetAtom } from 'jotai';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { LoadingScreen } from '../LoadingScreen';
import { tw } from '../tw';
import {
  GenericTabsHeader,
  type GenericTabsHeaderHandle,
  type GenericTabsHeaderProps,
  type TabItem,
} from './GenericTabsHeader';
import { LazyTab, type RenderTab } from './LazyTab';
import { Pager } from './Pager';
import { currentTabAtom, currentTabMomentumEndAtom, useFirstTab } from './tabValues';
import { type PagerHandle, usePager } from './usePager';

export interface CustomTabsHeader<Item> {
  data: readonly Item[];
  /** Says that a tab was pressed: the pages will come to rest there. */
  setCurrentTabAtom: (index: number) => void;
  /**
   * Moves the pages only; the value for the resting tab follows when they stop, unless
   * setCurrentTabAtom is called as well.
   */
  scrollToPanel: (index: number) => void;
}

interface TabsProps<Item extends TabItem>
  extends Partial<
    Pick<GenericTabsHeaderProps<Item>, 'renderHeader' | 'onTabClick' | 'headerStyle'>
  > {
  ref?: Ref<PagerHandle>;
  data: readonly Item[];
  /** Keep it outside of the component, or the open tabs are drawn again with it. */
  renderTab: RenderTab<Item>;
  customHeader?: (header: CustomTabsHeader<Item>) => ReactNode;
  /** Another tab came into view, by finger, title or `defaultIndex`. */
  onHorizontalSwipe?: (item: Item, index: number) => void;
  /** The tab to open with. Later changes move nothing. */
  defaultIndex?: number;
  /** Stands above the titles and scrolls away under them. */
  renderCollapsibleComponent?: () => ReactNode;
  positionSelectedTabCenter?: boolean;
}

export interface GenericTabsContainerProps<Item extends TabItem>
  extends Omit<TabsProps<Item>, 'data'> {
  data?: readonly Item[] | null;
}

export function GenericTabsContainer<Item extends TabItem>({
  data,
  ...props
}: GenericTabsContainerProps<Item>) {
  // An empty list is still data: it mounts Tabs with no pages. Mounting only now lets defaultIndex
  // be checked against the real tabs.
  return data ? <Tabs data={data} {...props} /> : <LoadingScreen />;
}

function Tabs<Item extends TabItem>({
  ref,
  data,
  renderTab,
  renderHeader,
  customHeader,
  onHorizontalSwipe,
  onTabClick,
  defaultIndex = 0,
  renderCollapsibleComponent,
  positionSelectedTabCenter = false,
  headerStyle,
}: TabsProps<Item>) {
  // An index without a tab, such as 5 among 3 or -1, opens the first one.
  const pager = usePager(data[defaultIndex] ? defaultIndex : 0);
  useImperativeHandle(ref, () => pager, [pager]);
  useFirstTab(pager.firstPage);
  const setTabInView = useSetAtom(currentTabAtom);
  const setCurrentTabAtom = useSetAtom(currentTabMomentumEndAtom);
  const titles = useRef<GenericTabsHeaderHandle>(null);
  const column = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const titlesTop = useRef(0);

  const scrollToPanel = (index: number) => pager.scrollToIndex({ index });
  function onPageChange(index: number) {
    setTabInView(index);
    // With an empty list the pager still reports page 0, which has no item to pass on.
    const item = data[index];
    if (item) onHorizontalSwipe?.(item, index);
    if (positionSelectedTabCenter) titles.current?.centre(index);
    // The pages scroll together: from deep down in a long one, a short one would be out of sight.
    if (scrolled.current > titlesTop.current) {
      // With 200 of content above the titles, a column scrolled to 650 jumps to 200, where they
      // have just stuck; at 120 it stays. Without such content both refs remain 0 and nothing
      // scrolls.
      column.current?.scrollTo({ y: titlesTop.current, animated: false });
    }
  }

  let header: ReactNode = null;
  // A custom header wins over renderHeader and is drawn even for a single tab. It leaves the
  // titles ref empty, so centring then does nothing.
  if (customHeader) header = customHeader({ data, setCurrentTabAtom, scrollToPanel });
  else if (renderHeader && data.length > 1) {
    header = (
      <GenericTabsHeader
        ref={titles}
        styles={pager.titleStyle}
        {...{ data, renderHeader, setCurrentTabAtom, scrollToPanel, onTabClick, headerStyle }}
      />
    );
  }
  const pages = (
    <Pager
      pager={pager}
      data={data}
      keyExtractor={(item) => item.key}
      renderPage={(page) => <LazyTab {...page} renderTab={renderTab} />}
      onPageChange={onPageChange}
      onRest={setCurrentTabAtom}
    />
  );

  if (!renderCollapsibleComponent) {
    return (
      <View style={tw.style('flex-1')}>
        {header}
        {pages}
      </View>
    );
  }
  return (
    <ScrollView
      ref={column}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[1]}
      contentContainerStyle={tw.style('flex-grow')}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
      }}
    >
      <View
        onLayout={({ nativeEvent }) => {
          // This view comes first in the column, so its height is also where the titles begin.
          titlesTop.current = nativeEvent.layout.height;
        }}
      >
        {renderCollapsibleComponent()}
      </View>
      <View>{header}</View>
      {pages}
    </ScrollView>
  );
}
