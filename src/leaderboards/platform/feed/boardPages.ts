import type { ListStore, ListStorePage, ListStoreRequest } from '../../../ui/lists/listStore';
import { LiveLeaderboardService } from '../../service';
import { followSeeder } from '../../shared/follow/followSeeder';
import type { LeaderboardPage, LeaderboardRecord } from '../../types';

/** The list store that holds a board. All that stands around the rows is of the same answer. */
export type BoardList = ListStore<LeaderboardRecord, LeaderboardPage>;

/** Loads a board, page by page. */
export const boardPages = (leaderboardId: string) =>
  async function boardPage({
    offset,
  }: ListStoreRequest): Promise<ListStorePage<LeaderboardRecord, LeaderboardPage>> {
    if (!leaderboardId) return {};
    const seedFollows = followSeeder();
    const page = await LiveLeaderboardService.fetchLiveLeaderboard({
      leaderboardId,
      isFeedVg: true,
      limit: 13,
      offset: Number(offset ?? 0),
    });
    seedFollows(page.leaderboard_records);
    const next = page.offset ?? 0;
    return {
      data: page.leaderboard_records,
      offset: next > 0 ? next : -1,
      // The podium and the viewer's place stay as they are while more rows come.
      extraData: offset ? undefined : page,
    };
  };
