/*
 * Checks how leaderboards get into the store, grow page by page, give way to newer ones and seed
 * the follow marks. Some tests use the simulated servers, others put their own answers into the
 * service, at times as promises that are held back so that something else can happen first. The
 * store is shared, so each test starts from its initial state with Asha signed in, and the mocks
 * are undone after each.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { startServers } from '../../../simulator/api/adapter';
import { follows } from '../../../simulator/api/follows';
import { network, traffic } from '../../../simulator/api/network';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { users } from '../../../simulator/host/users';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { storesReady } from '../../app/storage/persistentStore';
import { VgService } from './service';
import { useVgStore } from './store';
import type { GifterLeaderboardPage, GifterLeaderboardRecord, LiveLeaderboards } from './types';

const ASHA = users.asha.userId;
const store = useVgStore.getState;
let report: jest.SpyInstance;

beforeEach(async () => {
  startHost('android');
  startServers();
  await storesReady();
  signIn('asha');
  // Boards, tabs and follow marks of the test before would otherwise still be there, and most
  // tests use the same board id.
  useVgStore.setState(useVgStore.getInitialState());
  report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
});
// Also undoes the spies on the service and the clock, so the next test gets the simulated servers
// and the real time again.
afterEach(() => jest.restoreAllMocks());

const row = (userId: string, position = 1, followStatus = false): GifterLeaderboardRecord => ({
  userId,
  position,
  followStatus,
  userMeta: { userHandle: userId },
  giftedAmount: 10,
});

/** The server's next answers about one board; those of later pages may be held back. */
function boardAnswers(first: GifterLeaderboardPage) {
  // The id is the same for each answer, so a second fetch replaces the board instead of adding
  // one.
  const board = { id: 'b1', titleText: 'Top', ...first };
  jest
    .spyOn(VgService, 'getLivestreamLeaderBoardData')
    .mockImplementation(async () => ({ leaderboards: [board], userRole: 'Viewer' }));
}
/**
 * Serves one call only, so a test queues an answer before each page it asks for. A promise lets
 * the test decide when the page arrives, or whether it ever does.
 */
const nextAnswer = (page: GifterLeaderboardPage | Promise<GifterLeaderboardPage>) =>
  jest.spyOn(VgService, 'getMoreLeaderboardRecords').mockImplementationOnce(async () => page);

const board = () => store().leaderBoards.b1;
const rows = () => board()?.records.map(({ userId }) => userId);

describe('the pages of a board', () => {
  test('end with the viewer until one of them brings the viewer', async () => {
    const viewerInfo = row(ASHA, 43);
    // The viewer is 43rd and not among the first two rows, so their own row is put after them.
    boardAnswers({ records: [row('meera', 1, true), row('kabir')], viewerInfo, offset: 2 });
    await store().fetchLeaderboardForLivestream('l1');
    expect(rows()).toEqual(['meera', 'kabir', ASHA]);
    expect(store().liveStreamLeaderBoard.l1?.leaderBoards).toEqual([
      { title: 'Top', key: 'b1', value: 'b1' },
    ]);

    const getMore = nextAnswer({ records: [row('zoya', 3, true)], viewerInfo, offset: 3 });
    await store().fetchMoreLeaderboard('b1');
    // The viewer's row is taken out and added again behind the new page, so it stays last and
    // appears once.
    expect(rows()).toEqual(['meera', 'kabir', 'zoya', ASHA]);
    // The ids are those of the last page's records. The viewer's added row is not among them.
    expect(getMore).toHaveBeenCalledWith(
      expect.objectContaining({ userIds: 'meera,kabir', offset: 2, livestreamId: 'l1' }),
    );

    // Now the viewer comes as a regular row in fourth place. The added row goes, and from here on
    // viewerInfo is ignored, so the next page lands behind tara and the viewer stays where they
    // are.
    nextAnswer({ records: [row(ASHA, 4), row('tara', 5)], viewerInfo, offset: 5 });
    await store().fetchMoreLeaderboard('b1');
    nextAnswer({ records: [row('dev', 6)], viewerInfo, offset: -1 });
    await store().fetchMoreLeaderboard('b1');
    expect(rows()).toEqual(['meera', 'kabir', 'zoya', ASHA, 'tara', 'dev']);
    expect(store().followUserList).toMatchObject({ meera: true, kabir: false, zoya: true });
  });

  // Without viewerInfo no row is added at the end, and kabir, the last one, must not be mistaken
  // for the viewer's row and removed.
  test('keep a gifter who has a place but is not the viewer', async () => {
    boardAnswers({ records: [row('meera', 1), row('kabir', 2)], offset: 2 });
    await store().fetchLeaderboardForLivestream('l1');
    nextAnswer({ records: [row('zoya', 3)], offset: -1 });
    await store().fetchMoreLeaderboard('b1');
    expect(rows()).toEqual(['meera', 'kabir', 'zoya']);
  });

  test('are dropped when the board is a new one by then', async () => {
    boardAnswers({ records: [row('meera')], offset: 1 });
    await store().fetchLeaderboardForLivestream('l1');
    let answer = (_page: GifterLeaderboardPage) => {};
    // The promise runs its function at once, so answer already resolves this page when the request
    // for it starts.
    nextAnswer(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    // Not awaited: the board is marked as loading before the request first waits, which the next
    // line relies on.
    const late = store().fetchMoreLeaderboard('b1');
    expect(board()?.loading).toBe(true);

    // Puts another object under the same id while the page is on its way. The page is matched by
    // object, not by id, so kabir's row is dropped and the new board keeps offset 1.
    boardAnswers({ records: [row('zoya')], offset: 1 });
    await store().fetchLeaderboardForLivestream('l1');
    answer({ records: [row('kabir')], offset: 2 });
    await late;
    expect(board()).toMatchObject({ records: [row('zoya')], offset: 1, loading: false });
  });

  test('go on after a failure', async () => {
    boardAnswers({ records: [row('meera')], offset: 1 });
    await store().fetchLeaderboardForLivestream('l1');
    nextAnswer(Promise.reject(new Error('away')));
    // Doesn't reject, unlike the fetch of whole boards: the failure shows in hasFailed, and the
    // rows stay.
    await store().fetchMoreLeaderboard('b1');
    expect(board()).toMatchObject({ records: [row('meera')], loading: false, hasFailed: true });
    expect(report.mock.calls[0][0]).toBe('Error fetching more leaderboard record');
  });

  test('end when the server has nothing but the same place to go on from', async () => {
    boardAnswers({ records: [], offset: 1 });
    await store().fetchLeaderboardForLivestream('l1');
    // No rows and the same offset 1 as before would lead to the same request again and again, so
    // the offset becomes -1.
    nextAnswer({ records: [], offset: 1 });
    await store().fetchMoreLeaderboard('b1');
    expect(board()?.offset).toBe(-1);
  });

  test('go on in the next run when the last one ended between two of them', async () => {
    boardAnswers({ records: [row('meera')], offset: 1 });
    await store().fetchLeaderboardForLivestream('l1');
    // Never answered, as when the app is closed while a page is on its way.
    nextAnswer(new Promise(() => {}));
    store().fetchMoreLeaderboard('b1');
    // Gives the store a turn to write the loading board to the device.
    await new Promise((resolve) => setImmediate(resolve));
    const { state } = JSON.parse((await AsyncStorage.getItem('vgStore')) ?? '');
    // The parsed board is a new object. Running requests are remembered by object, so this one can
    // grow although its stored loading flag is still true.
    useVgStore.setState({ leaderBoards: state.leaderBoards });
    expect(board()?.loading).toBe(true);

    nextAnswer({ records: [row('kabir')], offset: -1 });
    await store().fetchMoreLeaderboard('b1');
    expect(board()).toMatchObject({ offset: -1, loading: false });
  });
});

describe('whole boards', () => {
  const video = { authorID: ASHA, authorHandle: 'asha', postID: 'p1', source: 'feed' };

  test.each([
    [undefined, ['This Video', 'Creator']],
    ['creator', ['This Video']],
  ])('of a short video without the group %p', async (filterKey, shown) => {
    // The filter key keeps the creator's tab out of the shown list only; the list of all tabs and
    // the boards themselves still have it.
    await store().fetchLeaderboardForVideoFeed({ ...video, showVideoTab: true, filterKey });
    const titles = (list: 'videoFeedLeaderboard' | 'allVideoFeedLeaderboard') =>
      store()[list].p1?.leaderBoards.map(({ title }) => title);
    expect(titles('videoFeedLeaderboard')).toEqual(shown);
    expect(titles('allVideoFeedLeaderboard')).toEqual(['This Video', 'Creator']);
    // Asha is both the author of the video and the one signed in, which makes her the host.
    expect(store().leaderBoards.creator).toMatchObject({ postID: 'p1', isHost: true });

    // Starts from all tabs, not from those shown, so the creator's tab comes back even where the
    // fetch had hidden it.
    store().setVideoLeaderboard('video', 'p1', true);
    expect(titles('videoFeedLeaderboard')).toEqual(['Creator']);
  });

  test('make room for those of newer live streams', async () => {
    jest
      .spyOn(VgService, 'getLivestreamLeaderBoardData')
      .mockImplementation(async ({ livestreamId }) => ({
        leaderboards: [{ id: `of ${livestreamId}`, records: [], offset: -1 }],
      }));
    // Each fetch keeps the ten newest sets and then adds its own. On day 12 that drops l1 and
    // keeps l2 to l11, and l12 makes eleven, although its time of 0 is the oldest.
    for (let day = 1; day <= 12; day += 1) {
      // Somebody has set the clock back by the last of them.
      jest.spyOn(Date, 'now').mockReturnValue(day === 12 ? 0 : day);
      await store().fetchLeaderboardForLivestream(`l${day}`);
    }
    expect(Object.keys(store().leaderBoards)).toHaveLength(11);
    expect(store().leaderBoards).toMatchObject({ 'of l2': {}, 'of l12': {} });
    expect(store().liveStreamLeaderBoard.l1).toBeUndefined();
  });

  test('come one request at a time, and again after a failure', async () => {
    network.condition = 'failing';
    const failing = store().fetchLeaderboardForVideoFeed({ ...video, showVideoTab: true });
    // The request for the video is still running, so this one yields null and sends nothing. That
    // is why two requests are counted in the end, not three.
    expect(await store().fetchLeaderboardForLivestream('l1')).toBeNull();
    await expect(failing).rejects.toThrow('500');
    network.condition = 'good';
    expect(await store().fetchLeaderboardForLivestream('l1')).toMatchObject({ userRole: 'Viewer' });
    expect(traffic).toHaveLength(2);
  });

  test('leave the mark of a tap that came while they were on their way', async () => {
    let answer = (_: LiveLeaderboards) => {};
    jest.spyOn(VgService, 'getLivestreamLeaderBoardData').mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    const late = store().fetchLeaderboardForLivestream('l1');
    // The tap marks meera while the answer, which says she is not followed, is still held back.
    // The later answer may add kabir's mark but not overwrite hers.
    await store().followUserLeaderBoard('meera', 'live', 'leaderboard', 'l1');
    const records = [row('meera'), row('kabir', 2, true)];
    answer({ leaderboards: [{ id: 'b1', records, offset: -1 }] });
    await late;
    expect(store().followUserList).toEqual({ meera: true, kabir: true });
  });

  test('bring the next user no marks of the one who asked', async () => {
    // Gives Asha's answer a mark that could reach the next user.
    follows.asha.g1 = true;
    const late = store().fetchLeaderboardForLivestream('l1');
    signIn('ravi');
    await late;
    // Ravi gets neither her marks nor the boards fetched for her, though the request itself ends
    // without an error.
    expect([store().followUserList, store().leaderBoards]).toEqual([{}, {}]);
  });
});
