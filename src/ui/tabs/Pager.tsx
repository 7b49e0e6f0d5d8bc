import {
  type ReactNode,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  View,
} from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { InSight } from '../modals/ModalTapShield';
import type { PagerLink } from './usePager';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface PagerProps<Item> {
  pager: PagerLink;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  /** `isNear` holds for the page in view and its neighbours: the others need not draw much. */
  renderPage: (page: { item: Item; i: number; isNear: boolean }) => ReactNode;
  /** Another page came into view. The one that the pager opens with counts, unless it is 0. */
  onPageChange?: (index: number) => void;
  /** The pages have stopped moving. */
  onRest?: (index: number) => void;
}

/** Pages side by side, each as wide as the pager itself, that follow the finger and rest on one. */
export function Pager<Item>({
  pager,
  data,
  keyExtractor,
  renderPage,
  onPageChange,
  onRest,
}: PagerProps<Item>) {
  const list = useRef<ScrollView>(null);
  const [width, setWidth] = useState(pager.firstWidth);
  const [page, setPage] = useState(pager.firstPage);
  const seen = useRef(pager.firstPage);
  /** After a turn of the phone, until the pages are back where they were. */
  const isPlacing = useRef(false);
  const lastPage = Math.max(data.length - 1, 0);
  const isInSight = use(InSight);

  const scrollTo = (index: number, animated = true) =>
    list.current?.scrollTo({ x: Math.min(Math.max(index, 0), lastPage) * width, animated });
  useImperativeHandle(pager.pages, () => ({
    scrollToIndex: ({ index, animated }) => scrollTo(index, animated),
  }));

  function show(index: number) {
    seen.current = index;
    setPage(index);
    onPageChange?.(index);
  }

  function measure(measured: number) {
    if (!measured || measured === width) return;
    isPlacing.current = seen.current > 0;
    setWidth(measured);
  }

  function follow({ nativeEvent }: ScrollEvent) {
    // Hidden pages have no width, and are in view again where they were.
    if (!nativeEvent.layoutMeasurement.width) return;
    // Some platforms scroll to where the turned pages end before they report the new width.
    measure(nativeEvent.layoutMeasurement.width);
    const index = pageAt(nativeEvent, lastPage);
    if (index === seen.current) isPlacing.current = false;
    else if (!isPlacing.current) show(index);
  }

  const latest = useLatest({ follow, show });
  const onScroll = useMemo(
    () =>
      Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { x: pager.offset } } }], {
        useNativeDriver: true,
        listener: (event: ScrollEvent) => latest.current.follow(event),
      }),
    [pager],
  );

  useEffect(() => {
    if (pager.firstPage > 0) latest.current.show(pager.firstPage);
  }, [pager]);

  // Pages of another width, or fewer of them, would leave the view between two or beyond the last.
  const placedWidth = useRef(0);
  useLayoutEffect(() => {
    if (placedWidth.current === width && seen.current <= lastPage) return;
    placedWidth.current = width;
    pager.width.setValue(width);
    pager.offset.setValue(Math.min(seen.current, lastPage) * width);
    scrollTo(seen.current, false);
    if (seen.current <= lastPage) return;
    show(lastPage);
    onRest?.(lastPage);
  });

  return (
    <Animated.ScrollView
      ref={list}
      horizontal
      // A single page has nowhere to go.
      scrollEnabled={data.length > 1}
      snapToInterval={width}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentOffset={{ x: pager.firstPage * pager.firstWidth, y: 0 }}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      onScroll={onScroll}
      onScrollBeginDrag={() => {
        isPlacing.current = false;
      }}
      onMomentumScrollEnd={({ nativeEvent }: ScrollEvent) => {
        if (!isPlacing.current) onRest?.(pageAt(nativeEvent, lastPage));
      }}
    >
      {data.map((item, i) => (
        <View key={keyExtractor(item, i)} style={{ width }}>
          <InSight value={isInSight && i === page}>
            {renderPage({ item, i, isNear: Math.abs(i - page) <= 1 })}
          </InSight>
        </View>
      ))}
    </Animated.ScrollView>
  );
}

/** The page that fills most of the view; a bounce past either end still shows the page there. */
function pageAt({ contentOffset, layoutMeasurement }: NativeScrollEvent, lastPage: number) {
  const index = Math.round(contentOffset.x / layoutMeasurement.width);
  return Math.min(Math.max(index, 0), lastPage);
}
