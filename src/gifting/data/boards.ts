import type {
  GifterLeaderboard,
  GifterLeaderboardPage,
  GiftingLeaderboard,
  GiftingLeaderboardTab,
  GiftingLeaderboardTabSet,
  VideoLeaderboards,
} from './types';

export type BoardOwner = Pick<GiftingLeaderboard, 'isHost' | 'livestreamId' | 'postID'>;

type TabSets = Record<string, GiftingLeaderboardTabSet | undefined>;

export interface KeptBoards {
  /** By live stream. */
  liveStreamLeaderBoard: TabSets;
  /** By short video: the tabs that are shown, and all there are. */
  videoFeedLeaderboard: TabSets;
  allVideoFeedLeaderboard: TabSets;
  /** By board. */
  leaderBoards: Record<string, GiftingLeaderboard | undefined>;
}

/** A board with its first rows. */
export function newBoard(
  answer: GifterLeaderboard,
  owner: BoardOwner,
  viewerId: string,
): GiftingLeaderboard {
  const empty = { records: [], filterUserIds: '', currentUserExist: false, loading: false };
  return addRows({ ...answer, ...owner, ...empty }, answer, viewerId);
}

/** The board with one more page. The viewer's own row ends it until a page has brought them. */
export function addRows(
  board: GiftingLeaderboard,
  { records = [], viewerInfo, offset }: GifterLeaderboardPage,
  viewerId: string,
): GiftingLeaderboard {
  const userIds = records.map(({ userId }) => userId);
  const currentUserExist = board.currentUserExist || userIds.includes(viewerId);
  const earlier = board.currentUserExist
    ? board.records
    : board.records.filter(({ userId }) => userId !== viewerId);
  return {
    ...board,
    records: [...earlier, ...records, ...(viewerInfo && !currentUserExist ? [viewerInfo] : [])],
    viewerInfo,
    filterUserIds: userIds.join(),
    offset,
    loading: false,
    currentUserExist,
  };
}

/** The tabs of a short video, those of the group `filterKey` apart. */
export function videoTabs({ leaderboards = {} }: VideoLeaderboards, filterKey?: string) {
  const shown: GiftingLeaderboardTab[] = [];
  const hidden: GiftingLeaderboardTab[] = [];
  for (const [group, [board]] of Object.entries(leaderboards)) {
    const title = group === 'video' ? 'This Video' : 'Creator';
    if (board) (group === filterKey ? hidden : shown).push(tabOf(title, board));
  }
  return { shown, hidden };
}

export const tabOf = (title: string, { id }: GifterLeaderboard): GiftingLeaderboardTab => ({
  title,
  key: id,
  value: id,
});

const KEPT_SETS = 10;

/** Most live streams are over by the next visit, and no phone has room for the boards of them all. */
export const newest = (sets: TabSets): TabSets =>
  Object.fromEntries(
    Object.entries(sets)
      .sort(([, one], [, other]) => (other?.updatedAt ?? 0) - (one?.updatedAt ?? 0))
      .slice(0, KEPT_SETS),
  );

/** The boards that a tab still leads to. */
export function reachable({ leaderBoards, ...kept }: KeptBoards): KeptBoards['leaderBoards'] {
  const tabs = [kept.liveStreamLeaderBoard, kept.allVideoFeedLeaderboard]
    .flatMap((sets) => Object.values(sets))
    .flatMap((set) => set?.leaderBoards ?? []);
  return Object.fromEntries(tabs.map(({ key }) => [key, leaderBoards[key]]));
}
