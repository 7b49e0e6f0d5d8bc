import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useAnimatedValue,
  useWindowDimensions,
  View,
} from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { type StyleInput, tw } from '../tw';

type PassedOn =
  | 'keyExtractor'
  | 'onEndReached'
  | 'onScrollBeginDrag'
  | 'onViewableItemsChanged'
  | 'renderToHardwareTextureAndroid'
  | 'testID';

export interface CentredStripHandle {
  show: (index: number) => void;
  /** Quick presses each count: the strip never rests between two items. */
  showNext: () => void;
}

interface CentredStripProps<Item> extends Pick<FlatListProps<Item>, PassedOn> {
  ref?: Ref<CentredStripHandle>;
  data: readonly Item[];
  /** In points. */
  itemWidth: number;
  /** Between two items. */
  gap?: number;
  /**
   * With the scroll offset: item `index` is centred at `index * (itemWidth + gap)`. Keep it outside of
   * the component, or all items are drawn again with it.
   */
  renderItem: (item: Item, index: number, offset: Animated.Value) => ReactNode;
  /** Where it begins. */
  firstIndex?: number;
  /** Hears of every other item that comes to the middle. */
  onCentre?: (index: number) => void;
  /** How long an item stays before the next one comes, in milliseconds. The first swipe ends that. */
  stayOf?: (item: Item) => number;
  style?: StyleInput;
}

// Only the animated list takes a handler that runs on the native side.
const AnimatedList = Animated.FlatList as typeof FlatList;

/** Items side by side, one of them always in the middle. */
export function CentredStrip<Item>({
  ref,
  data,
  itemWidth,
  gap = 0,
  renderItem,
  firstIndex = 0,
  onCentre,
  stayOf,
  onScrollBeginDrag,
  style,
  ...listProps
}: CentredStripProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  // As wide as the window, but for a sheet beside the live room.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const step = itemWidth + gap;

  // The list would jump there whenever it grows, if this followed the caller.
  const [startIndex] = useState(firstIndex);
  const offset = useAnimatedValue(startIndex * step);
  const centred = useRef(startIndex);
  /** Where the strip was last sent, until a finger takes it elsewhere. */
  const target = useRef<number>(undefined);
  const advance = useRef<ReturnType<typeof setTimeout>>(undefined);
  const endAdvance = () => clearTimeout(advance.current);

  function scrollTo(index: number) {
    target.current = Math.min(index, data.length - 1);
    list.current?.scrollToOffset({ offset: target.current * step });
  }
  function show(index: number) {
    endAdvance();
    scrollTo(index);
  }
  useImperativeHandle(ref, () => ({
    show,
    showNext: () => show((target.current ?? centred.current) + 1),
  }));

  const latest = useLatest({ scrollTo, stayOf, data, onCentre, step });
  useEffect(() => {
    function waitAt(index: number) {
      const { stayOf, data } = latest.current;
      const item = data[index];
      if (!stayOf || item === undefined || index === data.length - 1) return;
      advance.current = setTimeout(() => {
        latest.current.scrollTo(index + 1);
        waitAt(index + 1);
      }, stayOf(item));
    }
    waitAt(centred.current);
    return () => clearTimeout(advance.current);
  }, []);

  // Made once: another function would take the platform's own scrolling from the items.
  const [onScroll] = useState(() =>
    Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: true,
      listener({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { step, data, onCentre } = latest.current;
        const nearest = Math.round(nativeEvent.contentOffset.x / step);
        const index = Math.max(0, Math.min(nearest, data.length - 1));
        if (index === centred.current) return;
        centred.current = index;
        onCentre?.(index);
      },
    }),
  );

  const renderPlace = useCallback(
    ({ item, index }: { item: Item; index: number }) => (
      <View style={{ width: step, paddingHorizontal: gap / 2 }}>
        {renderItem(item, index, offset)}
      </View>
    ),
    [renderItem, step, gap, offset],
  );

  return (
    <AnimatedList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      snapToInterval={step}
      // Let go, it comes to rest on the next item, however hard it was thrown.
      decelerationRate={0}
      scrollEventThrottle={16}
      {...listProps}
      data={data}
      renderItem={renderPlace}
      initialScrollIndex={startIndex || undefined}
      // Scrolled this far, the item is in the middle.
      getItemLayout={(_, index) => ({ index, length: step, offset: index * step })}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={onScroll}
      onScrollBeginDrag={(event) => {
        target.current = undefined;
        endAdvance();
        onScrollBeginDrag?.(event);
      }}
      style={tw.style('grow-0', style)}
      contentContainerStyle={{ paddingHorizontal: (width - step) / 2 }}
    />
  );
}
