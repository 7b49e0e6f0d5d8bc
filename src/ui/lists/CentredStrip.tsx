import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useAnimatedValue,
  useWindowDimensions,
} from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { type StyleInput, tw } from '../tw';

type PassedOn =
  | 'keyExtractor'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onScrollBeginDrag'
  | 'onViewableItemsChanged'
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
  /** With the scroll offset, at which item `index` is centred at `index * (itemWidth + gap)`. */
  renderItem: (item: Item, index: number, offset: Animated.Value) => ReactNode;
  /** Where it begins. */
  firstIndex?: number;
  /** Hears of every other item that comes to the middle. */
  onCentre?: (index: number) => void;
  /** How long an item stays before the next one comes, in milliseconds. The first touch ends that. */
  stayOf?: (item: Item) => number;
  style?: StyleInput;
}

// Only the animated list takes a handler that runs on the native side.
const AnimatedList = Animated.FlatList as typeof FlatList;

/** Items side by side across the whole window, one of them always in its middle. */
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
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<Item>>(null);
  const step = itemWidth + gap;
  const inset = (width - itemWidth) / 2;
  const lastIndex = data.length - 1;

  const offset = useAnimatedValue(firstIndex * step);
  const centred = useRef(firstIndex);
  /** Where the strip was last sent, until a finger takes it elsewhere. */
  const target = useRef<number | null>(null);
  const [isTouched, setIsTouched] = useState(false);
  const [advanced, setAdvanced] = useState(firstIndex);

  function scrollTo(index: number) {
    target.current = Math.min(index, lastIndex);
    list.current?.scrollToOffset({ offset: target.current * step });
  }

  useImperativeHandle(ref, () => ({
    show(index) {
      setIsTouched(true);
      scrollTo(index);
    },
    showNext() {
      setIsTouched(true);
      scrollTo((target.current ?? centred.current) + 1);
    },
  }));

  const latest = useLatest({ scrollTo, stayOf, data, onCentre, lastIndex, step });
  const advances = stayOf !== undefined && !isTouched && advanced < lastIndex;
  useEffect(() => {
    if (!advances) return;
    const { stayOf, data } = latest.current;
    const timer = setTimeout(
      () => {
        latest.current.scrollTo(advanced + 1);
        setAdvanced(advanced + 1);
      },
      stayOf?.(data[advanced] as Item),
    );
    return () => clearTimeout(timer);
  }, [advances, advanced]);

  // Made once: another function would take the platform's own scrolling from the items.
  const [onScroll] = useState(() =>
    Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: true,
      listener({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { step, lastIndex, onCentre } = latest.current;
        const nearest = Math.round(nativeEvent.contentOffset.x / step);
        const index = Math.max(0, Math.min(nearest, lastIndex));
        if (index === centred.current) return;
        centred.current = index;
        onCentre?.(index);
      },
    }),
  );

  return (
    <AnimatedList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      snapToInterval={step}
      decelerationRate="fast"
      scrollEventThrottle={16}
      {...listProps}
      data={data}
      renderItem={({ item, index }) => (
        <Animated.View style={{ width: itemWidth, marginRight: gap }}>
          {renderItem(item, index, offset)}
        </Animated.View>
      )}
      initialScrollIndex={firstIndex || undefined}
      // Scrolled this far, the item is in the middle.
      getItemLayout={(_, index) => ({ index, length: step, offset: index * step })}
      onScroll={onScroll}
      onScrollBeginDrag={(event) => {
        target.current = null;
        setIsTouched(true);
        onScrollBeginDrag?.(event);
      }}
      style={tw.style('grow-0', style)}
      contentContainerStyle={{ paddingLeft: inset, paddingRight: inset - gap }}
    />
  );
}
