/*
 * Keeps a tally of coins by user and board, and works out leaderboard pages from it on request.
 * rowsOf ranks the tally for one board, pageOf cuts a page out of that ranking, and boardOf adds
 * the id and title; nextPage answers with the bare page. New gifts come in through countGift, so
 * they count in the next answer without further work. Battles show a share of the live board,
 * except for the live goal, whose supporters are counted elsewhere.
 */
import type { GifterLeaderboard, GifterLeaderboardRecord } from '../../src/gifting/data/types';
import { type UserName, users } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { follows } from './follows';
import { picture } from './gifts';
import { goalSupporters, liveGoal } from './liveGoals';
import { people } from './people';
import { senderOf, viewerOf } from './sender';

const BOARDS = {
  live: 'This Live',
  week: 'This Week',
  video: 'This Video',
  creator: 'Creator',
};
type BoardName = keyof typeof BOARDS;

interface Gifter {
  userHandle: string;
  given: Record<BoardName, number>;
}

/** What the boards of live streams are like today. */
export const gifterBoards = serverState(() => ({
  /** The first page brings no row, and says that another follows. */
  isFirstPageEmpty: false,
  isEmpty: false,
}));

/** Who gave how many coins, by user id. */
export const gifters = serverState<Record<string, Gifter>>(() => {
  // The live amounts fall with the index: 12,000, then 6,000, then 4,000. The week's divisor steps
  // through the people by fives instead, so that the two boards needn't rank them alike.
  const others = people.map(({ userId, handle }, index): [string, Gifter] => {
    const live = Math.round(12_000 / (index + 1));
    const week = Math.round(1_200_000 / (((index * 5) % people.length) + 1));
    return [userId, { userHandle: handle, given: { live, week, video: live, creator: week } }];
  });
  const given = { live: 20, week: 90, video: 0, creator: 0 };
  // Asha goes in first, and the starting history of received gifts skips the first entry.
  return { [users.asha.userId]: { userHandle: 'asha', given }, ...Object.fromEntries(others) };
});

/** The live stream that is on. */
export const liveStream = serverState(() => ({ hostId: users.ravi.userId }));

/**
 * A first gift opens an entry with zeros on all boards, since adding to a missing number would
 * give NaN. The handle of a known giver stays as it was.
 */
export function countGift(userId: string, userHandle: string, coins: number, boards: BoardName[]) {
  gifters[userId] ??= { userHandle, given: { live: 0, week: 0, video: 0, creator: 0 } };
  for (const board of boards) gifters[userId].given[board] += coins;
}

/**
 * Object.entries makes a new array, so sorting it leaves the tally in its own order. Whoever gave
 * nothing on this board is left out, and without a viewer followStatus is false.
 */
function rowsOf(board: BoardName, viewer?: UserName): GifterLeaderboardRecord[] {
  return Object.entries(gifters)
    .filter(([, { given }]) => given[board] > 0)
    .sort(([, one], [, other]) => other.given[board] - one.given[board])
    .map(([userId, { userHandle, given }], index) => {
      const person = people.find((somebody) => somebody.userId === userId);
      return {
        userId,
        position: index + 1,
        userMeta: { userHandle, profilePic: picture(`avatar-${userHandle}`) },
        giftedAmount: given[board],
        followStatus: (viewer && follows[viewer][userId]) ?? false,
        gamification: person?.gamification,
        additionalUserBadge: person?.newness,
      };
    });
}

/**
 * Positions are given anew after isThere has filtered, so a battle side counts from 1 again. The
 * place handed to isThere is the index on the whole board, before filtering.
 */
function pageOf(
  board: BoardName,
  request: EndpointRequest,
  isThere = (_: GifterLeaderboardRecord, _place: number) => true,
) {
  const { offset = 0, limit = 20 } = request.query;
  const end = Number(offset) + Number(limit);
  const viewer = viewerOf(request);
  const rows = gifterBoards.isEmpty
    ? []
    : rowsOf(board, viewer?.handle)
        .filter(isThere)
        .map((row, index) => ({ ...row, position: index + 1 }));
  // Applies to offset 0 alone; the offset 1 given here leads past this line to real rows.
  if (gifterBoards.isFirstPageEmpty && !Number(offset)) return { records: [], offset: 1 };
  // The viewer is looked for in all rows, not just on this page, and is undefined if they gave
  // nothing. With 45 rows and a limit of 20 the offsets returned are 20, 40 and then -1, which
  // ends the list.
  return {
    records: rows.slice(Number(offset), end),
    viewerInfo: rows.find(({ userId }) => userId === viewer?.userId),
    offset: end < rows.length ? end : -1,
  };
}

const boardOf = (board: BoardName, request: EndpointRequest): GifterLeaderboard => ({
  id: board,
  titleText: BOARDS[board],
  ...pageOf(board, request),
});

/** Each opinion, and each side, has supporters of its own. */
function battlePage(request: EndpointRequest) {
  if (request.params.battleId === liveGoal.battleId) return goalSupporters(request.query);
  const side = request.query.opinionId ?? request.query.hostId;
  const sides = { 'opinion-1': 0, 'opinion-2': 1, 'opinion-3': 2, [liveStream.hostId]: 0 };
  if (!side) return pageOf('live', request);
  // Supporters are dealt out by place: 0, 3, 6 go to the first opinion or the current host, 1, 4,
  // 7 to the second. An id that isn't in the table, such as another host's, counts as side 1.
  return pageOf('live', request, (_, place) => place % 3 === (sides[side] ?? 1));
}

const nextPage = (request: EndpointRequest) => pageOf(request.params.board as BoardName, request);

const LIVE = '/livestream-service/v1/public/livestreams/:livestreamId';
const VIDEO = '/zubi-virtual-gifting-service/v1.0.0';

export const topGifters: Endpoint[] = [
  [
    'GET',
    `${LIVE}/leaderboard`,
    (request) => ({
      leaderboards: [boardOf('live', request), boardOf('week', request)],
      userRole: viewerOf(request)?.userId === liveStream.hostId ? 'Host' : 'Viewer',
    }),
  ],
  ['GET', `${LIVE}/leaderboard/:board`, nextPage],
  ['GET', `${LIVE}/battles/:battleId/records`, battlePage],
  [
    'GET',
    `${VIDEO}/leaderboard`,
    (request) => ({
      leaderboards: {
        ...(request.query.postID && { video: [boardOf('video', request)] }),
        creator: [boardOf('creator', request)],
      },
    }),
  ],
  ['GET', `${VIDEO}/leaderboard/:board`, nextPage],
  [
    'POST',
    `${LIVE}/slot/sendInvite`,
    (request: EndpointRequest<{ memberId: string }>) => {
      senderOf(request);
      const { userHandle } = gifters[request.body.memberId] ?? {};
      // The second of the people is the one who can't be invited; others get an empty answer.
      if (userHandle !== people[1]?.handle) return {};
      refuse(409, { message: `${userHandle} is in another live right now` });
    },
  ],
];
