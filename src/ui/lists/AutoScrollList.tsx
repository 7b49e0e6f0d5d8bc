import { useEffect, useRef, useState } from 'react';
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
  isAutoPlayEnabled?: boolean;
  /** Each item stays for a time of its own, whether the user swipes or not. */
  isAutoPlayCustomEnabled?: boolean;
  /** By item, in milliseconds. */
  customScrollIntervals?: readonly (number | undefined)[];
  /** Follows the items that the user swipes to. Fixed at the first drawing. */
  onViewRefEnabled?: boolean;
  onScrollToIndexFailed?: (index: number, info: ScrollFailure) => void;
}

/** A carousel: one item at a time, moving on by itself and starting over after the last. */
export function AutoScrollList<Item>({
  data,
  showDots = true,
  showDotsInside = false,
  isAutoPlayEnabled = true,
  isAutoPlayCustomEnabled = false,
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

  function showNext() {
    position.current = position.current + 1 < data.length ? position.current + 1 : 0;
    list.current?.scrollToIndex({ index: position.current });
  }
  const latest = useLatest({ showNext, customScrollIntervals });

  const isPlaying = isAutoPlayEnabled && !isAutoPlayCustomEnabled && !isHeld;
  useEffect(() => {
    if (!isPlaying || !data.length) return;
    const timer = setInterval(() => latest.current.showNext(), INTERVAL);
    return () => clearInterval(timer);
  }, [isPlaying, data]);

  useEffect(() => {
    if (!isAutoPlayCustomEnabled || !data.length) return;
    const interval = latest.current.customScrollIntervals?.[current] || CUSTOM_INTERVAL;
    const timer = setTimeout(() => {
      position.current = current;
      latest.current.showNext();
      setCurrent(position.current);
    }, interval);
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
      {showDots && <PageDots count={data.length} current={current} isInside={showDotsInside} />}
    </View>
  );
}

const MOSTLY_IN_VIEW = { viewAreaCoveragePercentThreshold: 95 };
