import { type ReactNode, useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps, View, type ViewToken } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useLatest } from '../../app/hooks/useLatest';
import { PageDots } from './PageDots';

const INTERVAL = 3000;
const CUSTOM_INTERVAL = 5000;

type ScrollFailure = Parameters<NonNullable<FlatListProps<unknown>['onScrollToIndexFailed']>>[0];

export interface AutoScrollListProps<Item>
  extends Omit<FlatListProps<Item>, 'data' | 'onScrollToIndexFailed'> {
  data: readonly Item[];
  showDots?: boolean;
  showDotsInside?: boolean;
  /** Takes the place of the dots. */
  renderFooter?: (list: { current: number; showNext: () => void }) => ReactNode;
  isAutoPlayEnabled?: boolean;
  /** Each item stays for a time of its own, whether the user swipes or not. */
  isAutoPlayCustomEnabled?: boolean;
  /** False: it stays on the last item. */
  infiniteLoop?: boolean;
  /** By item, in milliseconds. */
  customScrollIntervals?: readonly (number | undefined)[];
  /** Follows the items that the user swipes to. Fixed at the first drawing. */
  onViewRefEnabled?: boolean;
  onScrollToIndexFailed?: (index: number, info: ScrollFailure) => void;
}

/** A carousel: one item at a time, moving on by itself. */
export function AutoScrollList<Item>({
  data,
  showDots = true,
  showDotsInside = false,
  renderFooter,
  isAutoPlayEnabled = true,
  isAutoPlayCustomEnabled = false,
  infiniteLoop = true,
  customScrollIntervals,
  onViewRefEnabled = true,
  onScrollToIndexFailed,
  ...listProps
}: AutoScrollListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  /** Where the list was last sent, or swiped to. */
  const position = useRef(0);
  const [current, setCurrent] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const hold = () => setIsHeld(true);
  const release = () => setIsHeld(false);

  const [trackItems] = useState(() =>
    onViewRefEnabled
      ? ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
          // Where several items fit side by side, the one that the list was sent to counts.
          const isThere = viewableItems.some(({ index }) => index === position.current);
          const index = isThere ? position.current : viewableItems[0]?.index;
          if (index == null) return;
          position.current = index;
          setCurrent(index);
        }
      : undefined,
  );

  function scrollToNext() {
    const isLast = position.current + 1 >= data.length;
    if (isLast && !infiniteLoop) return;
    position.current = isLast ? 0 : position.current + 1;
    list.current?.scrollToIndex({ index: position.current });
  }
  /** Doesn't wait until the item is in view. */
  function showNext() {
    position.current = current;
    scrollToNext();
    setCurrent(position.current);
  }
  const latest = useLatest({ scrollToNext, showNext, customScrollIntervals });

  const isPlaying = isAutoPlayEnabled && !isAutoPlayCustomEnabled && !isHeld;
  useEffect(() => {
    if (!isPlaying || !data.length) return;
    const timer = setInterval(() => latest.current.scrollToNext(), INTERVAL);
    return () => clearInterval(timer);
  }, [isPlaying, data]);

  useEffect(() => {
    if (!isAutoPlayCustomEnabled || !data.length) return;
    const interval = latest.current.customScrollIntervals?.[current] || CUSTOM_INTERVAL;
    const timer = setTimeout(() => latest.current.showNext(), interval);
    return () => clearTimeout(timer);
  }, [isAutoPlayCustomEnabled, data, current]);

  return (
    <View>
      <FlatList
        ref={list}
        pagingEnabled
        onMomentumScrollBegin={hold}
        onMomentumScrollEnd={release}
        // A list that moved on under a resting finger would tear itself away.
        onScrollBeginDrag={hold}
        onScrollEndDrag={release}
        onViewableItemsChanged={trackItems}
        viewabilityConfig={MOSTLY_IN_VIEW}
        {...listProps}
        data={data}
        onScrollToIndexFailed={(info) => {
          if (onScrollToIndexFailed) return onScrollToIndexFailed(info.index, info);
          ErrorHandler.reportStringError(
            `onScrollToIndexFailed in AutoScrollList at index:${info.index} and data length:${data.length}`,
          );
        }}
      />
      {renderFooter
        ? renderFooter({ current, showNext })
        : showDots && <PageDots count={data.length} current={current} isInside={showDotsInside} />}
    </View>
  );
}

const MOSTLY_IN_VIEW = { viewAreaCoveragePercentThreshold: 95 };
