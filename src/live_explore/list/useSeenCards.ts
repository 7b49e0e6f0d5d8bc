import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native';
import { useLiveExploreStore, useLiveExploreStoreApi } from '../feed/feedStore';
import type { ExploreCard } from '../types';

export interface CardsInView {
  viewableItems: ViewToken<ExploreCard>[];
  /** What came or went since the last time. */
  changed: ViewToken<ExploreCard>[];
}

/** Counts the cards that came into view, once the scrolling that showed them has come to rest. */
export function useSeenCards() {
  const store = useLiveExploreStoreApi();
  const isRefreshing = useLiveExploreStore((feed) => feed.isRefreshing);
  /** By their places in the list. */
  const shown = useRef(new Set<number>()).current;

  useLayoutEffect(() => {
    // What was shown meanwhile belongs to the old list.
    if (!isRefreshing) shown.clear();
  }, [isRefreshing, shown]);

  function countShown() {
    store.getState().markLiveStreamsSeen([...shown]);
    shown.clear();
  }

  return {
    noteShown({ changed }: CardsInView) {
      for (const { index, isViewable } of changed) {
        if (isViewable && index !== null) shown.add(index);
      }
    },
    onMomentumScrollEnd: countShown,
    onScrollEndDrag({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // A list that the finger has stopped doesn't glide on.
      if (!nativeEvent.velocity?.y) countShown();
    },
  };
}
