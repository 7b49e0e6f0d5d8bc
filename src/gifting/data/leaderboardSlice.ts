import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { getUserId } from '../../app/user/identity';
import {
  addRows,
  type BoardOwner,
  type KeptBoards,
  newBoard,
  newest,
  reachable,
  tabOf,
  videoTabs,
} from './boards';
import type { MarkSlice } from './markSlice';
import { VgService } from './service';
import type { Slice } from './slice';
import type {
  GifterLeaderboard,
  GiftingLeaderboard,
  LiveLeaderboards,
  VideoLeaderboards,
} from './types';

const PAGE_LENGTH = 20;

/** Of one answer, by their ids. */
type NewBoards = Record<string, GiftingLeaderboard>;

export interface LeaderboardSlice extends KeptBoards {
  /** All boards of a live stream or a short video are on their way. */
  leaderboardLoading: boolean;
  isLiveStreamDataIncluded?: boolean;

  /** Both yield null, and ask nothing, while other boards are on their way. */
  fetchLeaderboardForLivestream: (livestreamId: string) => Promise<LiveLeaderboards | null>;
  fetchLeaderboardForVideoFeed: (video: {
    authorID: string;
    authorHandle: string;
    postID: string;
    source: string;
    showVideoTab: boolean;
    /** The group of boards that has no tab for now. */
    filterKey?: string;
  }) => Promise<VideoLeaderboards | null>;
  fetchMoreLeaderboard: (leaderboardId: string, isFeedVg?: boolean) => Promise<void>;
  /** Shows the tabs of a short video but the one of the board `filterKey`. */
  setVideoLeaderboard: (
    filterKey: string | undefined,
    postID: string,
    isLiveStreamDataIncluded?: boolean,
  ) => void;
}

export const leaderboardSlice: Slice<LeaderboardSlice, LeaderboardSlice & MarkSlice> = (
  set,
  get,
) => {
  /** Whole boards are fetched for one live stream or short video at a time. */
  async function fetchBoards<Answer>(
    failure: string,
    request: () => Promise<Answer>,
    boardsOf: (answer: Answer) => Partial<LeaderboardSlice> & { leaderBoards: NewBoards },
  ): Promise<Answer | null> {
    if (get().leaderboardLoading) return null;
    set({ leaderboardLoading: true });
    const seedFollows = get().followSeeder();
    try {
      const answer = await request();
      const change = boardsOf(answer);
      seedFollows(Object.values(change.leaderBoards));
      const leaderBoards = { ...get().leaderBoards, ...change.leaderBoards };
      // All at once: whoever hears of a new board may ask for its next page.
      set({
        ...change,
        leaderBoards: reachable({ ...get(), ...change, leaderBoards }),
        leaderboardLoading: false,
      });
      return answer;
    } catch (error) {
      set({ leaderboardLoading: false });
      ErrorHandler.reportStringError(failure, error);
      throw error;
    }
  }

  const newBoards = (answers: GifterLeaderboard[], owner: BoardOwner): NewBoards =>
    Object.fromEntries(answers.map((answer) => [answer.id, newBoard(answer, owner, getUserId())]));

  /** Whose next page is on its way. A board that the device kept from the last run never is. */
  const growing = new WeakSet<GiftingLeaderboard>();

  return {
    leaderboardLoading: false,
    liveStreamLeaderBoard: {},
    videoFeedLeaderboard: {},
    allVideoFeedLeaderboard: {},
    leaderBoards: {},

    fetchLeaderboardForLivestream: (livestreamId) =>
      fetchBoards(
        'Error fetching leaderboard',
        () =>
          VgService.getLivestreamLeaderBoardData({ livestreamId, entityType: 'LIVESTREAM_PAGE' }),
        ({ leaderboards = [], userRole }) => {
          const tabs = leaderboards.map((board) => tabOf(board.titleText ?? '', board));
          return {
            leaderBoards: newBoards(leaderboards, { livestreamId, isHost: userRole === 'Host' }),
            liveStreamLeaderBoard: {
              ...newest(get().liveStreamLeaderBoard),
              [livestreamId]: { leaderBoards: tabs, updatedAt: Date.now() },
            },
          };
        },
      ),

    fetchLeaderboardForVideoFeed: ({ filterKey, ...video }) =>
      fetchBoards(
        'Error fetching ',
        () => {
          set({ isLiveStreamDataIncluded: false });
          const includeLiveStreamData = Boolean(filterKey);
          return VgService.getVideoFeedLeaderboardData({ ...video, includeLiveStreamData });
        },
        (answer) => {
          const { postID, authorID } = video;
          const boards = Object.values(answer.leaderboards ?? {}).flatMap(([first]) => first ?? []);
          const { shown, hidden } = videoTabs(answer, filterKey);
          const updatedAt = Date.now();
          return {
            leaderBoards: newBoards(boards, { postID, isHost: authorID === getUserId() }),
            videoFeedLeaderboard: {
              ...newest(get().videoFeedLeaderboard),
              [postID]: { leaderBoards: shown, updatedAt },
            },
            allVideoFeedLeaderboard: {
              ...newest(get().allVideoFeedLeaderboard),
              [postID]: { leaderBoards: [...shown, ...hidden], updatedAt },
            },
          };
        },
      ),

    async fetchMoreLeaderboard(leaderboardId, isFeedVg = false) {
      const kept = get().leaderBoards[leaderboardId];
      if (!kept || growing.has(kept) || get().leaderboardLoading) return;

      const board = { ...kept, loading: true, hasFailed: false };
      growing.add(board);
      const boardsWith = (next: GiftingLeaderboard) => ({
        leaderBoards: { ...get().leaderBoards, [leaderboardId]: next },
      });
      // A fresh board may take this one's place, and the page doesn't belong to that.
      const isShown = () => get().leaderBoards[leaderboardId] === board;
      set(boardsWith(board));
      const seedFollows = get().followSeeder();
      try {
        const page = await VgService.getMoreLeaderboardRecords({
          offset: board.offset,
          userIds: board.filterUserIds,
          livestreamId: board.livestreamId,
          leaderboardId,
          limit: PAGE_LENGTH,
          isFeedVg,
        });
        if (!isShown()) return;
        // Nobody has to scroll past no rows, so a server that repeats itself would be asked for ever.
        const isStuck = !page.records?.length && page.offset === board.offset;
        const offset = isStuck ? -1 : page.offset;
        seedFollows([page]);
        set(boardsWith(addRows(board, { ...page, offset }, getUserId())));
      } catch (error) {
        if (isShown()) set(boardsWith({ ...board, loading: false, hasFailed: true }));
        ErrorHandler.reportStringError('Error fetching more leaderboard record', error);
      }
    },

    setVideoLeaderboard(filterKey, postID, isLiveStreamDataIncluded) {
      const { videoFeedLeaderboard, allVideoFeedLeaderboard } = get();
      const tabs = allVideoFeedLeaderboard[postID]?.leaderBoards ?? [];
      set({
        isLiveStreamDataIncluded: Boolean(isLiveStreamDataIncluded),
        videoFeedLeaderboard: {
          ...videoFeedLeaderboard,
          [postID]: {
            leaderBoards: tabs.filter(({ key }) => key !== filterKey),
            updatedAt: videoFeedLeaderboard[postID]?.updatedAt ?? Date.now(),
          },
        },
      });
    },
  };
};
