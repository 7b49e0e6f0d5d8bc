/*
 * Lays out tab titles in a horizontally scrolling bar and gives narrow ones extra room so that the
 * row fills it. Layout reports drive this: the widths of the bar and of the titles yield a common
 * least width, and the cell positions that result serve to centre a title. A title to be centred
 * is remembered, so the scroll is repeated when its cell or the bar is measured again. A press
 * sets the shared value first, then moves the pages, then tells the owner.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type LayoutRectangle,
  Pressable,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { type StyleInput, tw } from '../tw';
import { evenShare } from './evenShare';

export interface TabItem {
  key: string;
  title?: string;
}

export interface TabTitle<Item> {
  item: Item;
  i: number;
  title?: string;
}

export interface GenericTabsHeaderHandle {
  /** Scrolls a title to the middle of the bar, as far as the bar goes. */
  centre: (index: number) => void;
}

export interface GenericTabsHeaderProps<Item extends TabItem> {
  ref?: Ref<GenericTabsHeaderHandle>;
  data: readonly Item[];
  renderHeader: (title: TabTitle<Item>) => ReactNode;
  /** The open tab, for those who hear the screen. */
  current?: number;
  setCurrentTabAtom: (index: number) => void;
  scrollToPanel: (index: number) => void;
  onTabClick?: (item: Item, index: number) => void;
  /** The look of a title, which may follow the pages. */
  styles?: (index: number) => Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  headerStyle?: StyleInput;
}

/** A row of tab titles. They share the bar's width, and scroll when there are too many for it. */
export function GenericTabsHeader<Item extends TabItem>({
  ref,
  data,
  renderHeader,
  current,
  setCurrentTabAtom,
  scrollToPanel,
  onTabClick,
  styles,
  headerStyle,
}: GenericTabsHeaderProps<Item>) {
  const list = useRef<ScrollView>(null);
  // Most bars are as wide as the window; the others are measured at once.
  const [barWidth, setBarWidth] = useState(Dimensions.get('window').width);
  // Kept by key, so that a width stays with its tab when the order changes.
  const [titleWidths, setTitleWidths] = useState<Record<string, number>>({});
  const cells = useRef<LayoutRectangle[]>([]);
  // At -1 no cell is found, so nothing scrolls until centre is first called.
  const centred = useRef(-1);

  function scrollToCentred(animated: boolean, width = barWidth) {
    const cell = cells.current[centred.current];
    if (!cell) return;
    // In a bar 360 wide, a cell at 300 that is 100 wide gives 300 + (100 - 360) / 2 = 170. The
    // first cell would give -130, which becomes 0.
    const x = cell.x + (cell.width - width) / 2;
    list.current?.scrollTo({ x: Math.max(x, 0), animated });
  }
  useImperativeHandle(ref, () => ({
    centre(index) {
      centred.current = index;
      scrollToCentred(true);
    },
  }));

  // Titles of 80, 100 and 140 in a bar of 360 give 110: the widest keeps its 140 and the others
  // share 220. An unmeasured title counts as 0.
  const minWidth = evenShare(
    barWidth,
    data.map(({ key }) => titleWidths[key] ?? 0),
  );
  return (
    <View style={tw.style('h-12 bg-black border-b border-surface', headerStyle)}>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={tw.style('flex-grow justify-around')}
        onLayout={({ nativeEvent }) => {
          setBarWidth(nativeEvent.layout.width);
          // The new width is passed along because barWidth still holds the one from the last
          // render.
          scrollToCentred(false, nativeEvent.layout.width);
        }}
      >
        {data.map((item, i) => (
          <Pressable
            key={item.key}
            accessibilityRole="tab"
            accessibilityState={{ selected: current === undefined ? undefined : i === current }}
            style={tw.style('items-center justify-center', { minWidth })}
            onLayout={({ nativeEvent }) => {
              cells.current[i] = nativeEvent.layout;
              if (i === centred.current) scrollToCentred(false);
            }}
            onPress={() => {
              setCurrentTabAtom(i);
              scrollToPanel(i);
              onTabClick?.(item, i);
            }}
          >
            <Animated.View
              style={[tw.style('px-2.5'), styles?.(i)]}
              onLayout={({ nativeEvent }) => {
                const { width } = nativeEvent.layout;
                // The inner view is measured, since the cell around it is stretched by minWidth
                // and would feed that back. Updating from the previous record keeps widths
                // reported together.
                setTitleWidths((widths) => ({ ...widths, [item.key]: width }));
              }}
            >
              {renderHeader({ item, i, title: item.title })}
            </Animated.View>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}
