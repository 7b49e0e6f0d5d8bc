import { useCallback, useLayoutEffect, useRef } from 'react';
import type { FlatListProps, ViewToken } from 'react-native';
import type { StoreApi } from 'zustand';
import { useLatest } from '../../app/hooks/useLatest';
import type { ListStore } from './listStore';

type ListEvents<Item> = Pick<
  FlatListProps<Item>,
  'onEndReached' | 'onScrollBeginDrag' | 'onViewableItemsChanged'
>;

/** What paging must know of a list, whichever store keeps its rows. */
export type PagedRows = Pick<ListStore, 'data' | 'isRefreshing' | 'error' | 'nextPageError'>;

/**
 * Asks for the next page when somebody comes near the end of the list, and again while the last row
 * stays in view. For the platform tells of the end once for each length of the list, even if a fetch
 * was running just then, or the next page brought no rows.
 */
export function useNextPage<Item>(
  store: Pick<StoreApi<PagedRows>, 'getState' | 'subscribe'>,
  fetchNextPage: () => void,
): ListEvents<Item> {
  /** The number of a row. */
  const lastInView = useRef(-1);
  /** By hand, since the last answer. */
  const hasScrolled = useRef(false);

  function ask() {
    const { error, nextPageError } = store.getState();
    // After a failure only a person asks again, or an offline phone would ask for ever.
    if (hasScrolled.current || !(error || nextPageError)) fetchNextPage();
  }

  const askAtTheEnd = useLatest(() => {
    const { length } = store.getState().data;
    if (length === 0 || lastInView.current === length - 1) ask();
  });

  useLayoutEffect(
    () =>
      store.subscribe((now, before) => {
        const hasAnswer = before.isRefreshing && !now.isRefreshing;
        if (hasAnswer) hasScrolled.current = false;
        if (hasAnswer || now.data !== before.data) askAtTheEnd.current();
      }),
    [store],
  );

  return {
    onEndReached: ask,
    onScrollBeginDrag() {
      hasScrolled.current = true;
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
