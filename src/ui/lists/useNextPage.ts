import { useCallback, useLayoutEffect, useRef } from 'react';
import type { FlatListProps, ViewToken } from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { useNearPageEnd } from './pageEnd';

type ListEvents<Item> = Pick<
  FlatListProps<Item>,
  'onEndReached' | 'onScrollBeginDrag' | 'onViewableItemsChanged'
>;

interface PagedRows {
  data: readonly unknown[];
  /** A fetch is running. */
  isRefreshing: boolean;
  /** The last fetch has. */
  hasFailed: boolean;
  /** The list lies at full length on a page that scrolls, and finds itself always at its end. */
  isOnPage?: boolean;
}

/**
 * Asks for the next page when somebody comes near the end of the list, and again while the last row
 * stays in view. For the platform tells of the end once for each length of the list, even if a fetch
 * was running just then, or the next page brought no rows.
 */
export function useNextPage<Item>(
  { data, isRefreshing, hasFailed, isOnPage = false }: PagedRows,
  fetchNextPage: () => void,
): ListEvents<Item> {
  /** The number of a row. */
  const lastInView = useRef(-1);
  /** By hand, since the last answer. */
  const hasScrolled = useRef(false);

  function ask() {
    // After a failure only a person asks again, or an offline phone would ask for ever.
    if (hasScrolled.current || !hasFailed) fetchNextPage();
  }

  const askAtTheEnd = useLatest(() => {
    if (isOnPage) return;
    if (!data.length || lastInView.current === data.length - 1) ask();
  });
  useNearPageEnd((isByHand) => {
    if (isByHand) hasScrolled.current = true;
    ask();
  }, isOnPage);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows may not fill the screen either
  useLayoutEffect(() => {
    if (isRefreshing) return;
    hasScrolled.current = false;
    askAtTheEnd.current();
  }, [data, isRefreshing]);

  return {
    onEndReached: isOnPage ? undefined : ask,
    onScrollBeginDrag() {
      hasScrolled.current = true;
      // At the very end nothing moves into view any more.
      askAtTheEnd.current();
    },
    // The platform's list wants the same function for as long as it stands.
    onViewableItemsChanged: useCallback(
      ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
        lastInView.current = viewableItems.at(-1)?.index ?? -1;
        askAtTheEnd.current();
      },
      [],
    ),
  };
}
