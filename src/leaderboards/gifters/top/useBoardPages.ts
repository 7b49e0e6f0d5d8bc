/*
 * Links a board in the store to a list that loads page by page. The hook hands useNextPage a small
 * source with getState and subscribe, so it does not redraw its caller for each change of the
 * board. It returns the list's events and the function that fetches on demand.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useVgData } from '../../../app/hooks/useVgData';
import { useVgStore } from '../../../gifting/store';
import type { GifterLeaderboardRecord } from '../../../gifting/types';
import { type PagedRows, useNextPage } from '../../../ui/lists/useNextPage';

/**
 * One shared array, so that two reads of a board without records give the same data and do not
 * look like a change.
 */
const NO_ROWS: GifterLeaderboardRecord[] = [];

/** Loads a board's next pages as they are needed, without end while they bring no rows. */
export function useBoardPages(boardId: string) {
  const { isFeedVg } = useVgData();

  const rows = useMemo(() => {
    const read = ({ leaderBoards }: ReturnType<typeof useVgStore.getState>): PagedRows => {
      const { records = NO_ROWS, loading = false, hasFailed } = leaderBoards[boardId] ?? {};
      return { data: records, isRefreshing: loading, nextPageError: hasFailed };
    };
    return {
      getState: () => read(useVgStore.getState()),
      subscribe: (listener: (now: PagedRows, before: PagedRows) => void) =>
        useVgStore.subscribe((now, before) => listener(read(now), read(before))),
    };
  }, [boardId]);

  function fetchNextPage() {
    const { leaderBoards, fetchMoreLeaderboard } = useVgStore.getState();
    // An unknown board counts as finished, since its missing offset becomes -1.
    if ((leaderBoards[boardId]?.offset ?? -1) > -1) fetchMoreLeaderboard(boardId, isFeedVg);
  }

  const listEvents = useNextPage<GifterLeaderboardRecord>(rows, fetchNextPage);

  // The board may have come before its tab.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each board
  useLayoutEffect(() => {
    // After a failure this asks for nothing, so a board that is refused is not requested again
    // just because its tab is drawn.
    const { data, nextPageError } = rows.getState();
    if (!data.length && !nextPageError) fetchNextPage();
  }, [rows]);

  return { listEvents, fetchNextPage };
}
