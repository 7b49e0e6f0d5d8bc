/*
 * Opens the whole sheet in a simulated host and checks what a person sees, what is requested and
 * which views are tracked. Most tests replace a method of VgService or watch the analytics module
 * with a spy, then open the screen, press and let it settle. The order matters: a spy has to be in
 * place before the screen opens, since opening already fetches and tracks. The store is shared by
 * the tests and is put back before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, type ScreenChanges, settle } from '../../../../simulator/host/openScreen';
import { press } from '../../../../simulator/host/press';
import { pressHardwareBack } from '../../../../simulator/native/backHandler';
import { EventModule } from '../../../app/analytics/EventModule';
import { VgService } from '../../../gifting/data/service';
import { useVgStore } from '../../../gifting/data/store';
import type { GifterLeaderboardRecord, LiveLeaderboards } from '../../../gifting/data/types';

// The store lives as long as the module. Boards left by one test would show in the next, and a
// leaderboardLoading left at true would keep the next sheet from fetching at all.
beforeEach(() =>
  useVgStore.setState({
    liveStreamLeaderBoard: {},
    videoFeedLeaderboard: {},
    allVideoFeedLeaderboard: {},
    leaderBoards: {},
    leaderboardLoading: false,
  }),
);
afterEach(() => jest.restoreAllMocks());

type Found = ReturnType<typeof screen.getByText>;
const BEST = '@meera';
const gifter = (userId: string) => ({
  userId,
  userMeta: { userHandle: userId },
  giftedAmount: 1,
  followStatus: false,
});
/**
 * Path and query alone, so that a test can compare whole requests with toEqual. A service method
 * that is mocked leaves nothing here.
 */
const askedFor = () =>
  traffic
    .filter(({ path }) => path.includes('/leaderboard'))
    .map(({ path, query }) => ({ path, query }));

test('a board without rows asks for page after page, but after a failure only for a person', async () => {
  // The first call brings an empty page and the offset 2; each later call is refused.
  const getMore = jest
    .spyOn(VgService, 'getMoreLeaderboardRecords')
    .mockResolvedValueOnce({ records: [], offset: 2 })
    .mockRejectedValue(new Error('away'));
  // One board, so that the neighbouring tab asks for nothing.
  jest.spyOn(VgService, 'getLivestreamLeaderBoardData').mockResolvedValue({
    leaderboards: [{ id: 'live', records: [], offset: 1 }],
  });
  await openScreen('Top supporters');
  const offsets = () => getMore.mock.calls.map(([{ offset }]) => offset);
  // The board starts empty at offset 1, so page 1 is asked for at once. Its answer has no rows but
  // moves the offset to 2, and the refusal of that page ends the chain.
  expect(offsets()).toEqual([1, 2]);
  await press('Refresh');
  // The third offset is 2 and not 1: the press repeats the page that failed and does not start the
  // board over.
  expect(offsets()).toEqual([1, 2, 2]);

  // From here the real method answers again, and the same press brings rows.
  getMore.mockRestore();
  await press('Refresh');
  expect(screen.getAllByText('Follow')).not.toHaveLength(0);
});

test('at its end, a board that could not go on waits for a finger', async () => {
  const getMore = jest.spyOn(VgService, 'getMoreLeaderboardRecords').mockRejectedValue('away');
  await openScreen('Top supporters');
  // fireEvent climbs from the text to the nearest parent that handles the event, here the list
  // with its onEndReached. Any text inside the list would do.
  const reachEnd = () =>
    act(async () => fireEvent(screen.getAllByText(BEST)[0] as Found, 'endReached'));
  await reachEnd();
  await reachEnd();
  // The end is reached twice, but the refusal of the first request holds back the second. The drag
  // below lifts that, and the next end makes the count 2.
  expect(getMore).toHaveBeenCalledTimes(1);
  fireEvent(screen.getAllByText(BEST)[0] as Found, 'scrollBeginDrag');
  await reachEnd();
  expect(getMore).toHaveBeenCalledTimes(2);
  await settle(100);
});

test.each([
  [43, '43'],
  [undefined, '101'],
])(
  'the pinned row lies on the viewer’s own below the loaded ones: place %s',
  async (position, text) => {
    // The viewer, 1001, is not among the records, and the offset -1 rules out a further page that
    // could bring them in.
    jest.spyOn(VgService, 'getLivestreamLeaderBoardData').mockResolvedValue({
      leaderboards: [
        {
          id: 'live',
          records: [gifter('meera')],
          viewerInfo: { ...gifter('1001'), position },
          offset: -1,
        },
      ],
    });
    await openScreen('Top supporters');
    // Board draws the viewer's row after the list, so the last match is the pinned one.
    let pinned: Found | null = screen.getAllByText(text).at(-1) as Found;
    // The transform is on a view around the text, hence the climb. If no parent had one, pinned
    // would end as null and the expectation below would fail.
    while (pinned && !StyleSheet.flatten(pinned.props.style)?.transform) pinned = pinned.parent;
    // Of an area of 320 points, the second row.
    expect(pinned).toHaveStyle({ transform: [{ translateY: -188 }] });
  },
);

test('a gifter of whom the server says nothing more leaves the others in sight', async () => {
  // Leaves out userMeta altogether, not just the handle. The list key in Board then becomes
  // "g9undefined", which is odd but still differs from that of the other row.
  const { userMeta: _, ...nameless } = gifter('g9');
  const records = [nameless as GifterLeaderboardRecord, gifter('meera')];
  jest
    .spyOn(VgService, 'getLivestreamLeaderBoardData')
    .mockResolvedValue({ leaderboards: [{ id: 'live', records, offset: -1 }] });
  await openScreen('Top supporters');
  expect(screen.getByText(BEST)).toBeOnTheScreen();
});

test('another user who logs in meanwhile gets boards of their own', async () => {
  await openScreen('Top supporters');
  // Only a host gets the invite buttons. None now and some after the login of the streamer show
  // that the boards follow the user while the sheet stays open.
  expect(screen.queryAllByLabelText('Invite meera')).toEqual([]);
  act(() => host.logIn('ravi'));
  await settle(200);
  expect(screen.queryAllByLabelText('Invite meera')).not.toEqual([]);
});

test('whoever comes while the boards of another live stream load gets their own after them', async () => {
  let answerOther = (_: LiveLeaderboards) => {};
  // Only the first call is held back. The sheet's own call, which comes later, reaches the real
  // method and so shows up in the traffic.
  jest.spyOn(VgService, 'getLivestreamLeaderBoardData').mockReturnValueOnce(
    new Promise((resolve) => {
      // A promise runs its executor at once, so answerOther is the real resolve before anything is
      // fetched.
      answerOther = resolve;
    }),
  );
  // Not awaited on purpose: it takes the held promise and keeps the store busy, so the sheet
  // opened next has to wait.
  useVgStore.getState().fetchLeaderboardForLivestream('another');
  await openScreen('Top supporters');
  expect(askedFor()).toEqual([]);
  // An answer without boards is enough to free the store, and the sheet then sends its one
  // request.
  await act(async () => answerOther({ leaderboards: [] }));
  await settle();
  expect(screen.getAllByText(BEST)).not.toHaveLength(0);
  expect(askedFor()).toHaveLength(1);
});

test('a short video whose boards fail is asked about again, under a header that stays', async () => {
  await openScreen('Top supporters, short video', { condition: 'failing' });
  expect(screen.getByText('Top Supporters')).toBeOnTheScreen();
  network.condition = 'good';
  // Empties the shared array in place, so that askedFor below sees the requests of the refresh
  // alone.
  traffic.length = 0;
  await press('Refresh');
  expect(screen.getByText('This Video')).toBeOnTheScreen();
  expect(askedFor()).toEqual([
    {
      path: '/zubi-virtual-gifting-service/v1.0.0/leaderboard',
      query: {
        entity: 'SHORTVIDEO',
        authorID: '1002',
        postID: 'video-1',
        source: 'video,creator',
      },
    },
  ]);
});

test('from a profile, nobody sees the supporters of the profile before', async () => {
  const profileOf = (receiverId: string): ScreenChanges => ({
    componentData: { virtualGiftingData: { receiverId, source: 'profile' } },
  });
  await openScreen('Top supporters, short video', profileOf('g1'));
  expect(screen.getAllByText(BEST)).not.toHaveLength(0);
  // The store is not reset between the two openings, so the supporters of g1 are still kept when
  // the sheet for g2 opens.
  screen.unmount();
  // This promise never settles. Any supporter seen now could only be one kept from the first
  // profile.
  jest.spyOn(VgService, 'getVideoFeedLeaderboardData').mockReturnValue(new Promise(() => {}));
  await openScreen('Top supporters, short video', profileOf('g2'));
  expect(screen.queryByText(BEST)).toBeNull();
});

test.each([
  ['android', 'live'],
  ['ios', undefined],
] as const)('%s tells of a board whenever its tab comes to rest', async (platform, status) => {
  const tracked = jest.spyOn(EventModule, 'trackEventWithBalances');
  await openScreen('Top supporters', { phone: { platform } });
  await press('This Week');
  await press('This Live');
  const views = tracked.mock.calls.map(([event]) => event as Record<string, unknown>);
  // Three views for two boards: coming back to the first tab counts again.
  expect(views.map(({ leaderboard_name }) => leaderboard_name)).toEqual([
    'This Live',
    'This Week',
    'This Live',
  ]);
  // The position is sent as text and the amount as a number. toMatchObject lets the event carry
  // further fields.
  expect(views[0]).toMatchObject({
    eventId: 1018,
    user_role: 'User',
    hostId: '1002',
    livestreamId: 'live-1',
    referrerComponent: 'livestream',
    leaderboard_position: '43',
    leaderboard_metric_value: 20,
  });
  // Only Android has them on this board.
  expect(views[0]?.livestream_status).toBe(status);
});

test('whoever comes back from the ranking has seen the first board alone', async () => {
  const tracked = jest.spyOn(EventModule, 'trackEventWithBalances');
  await openScreen('Top supporters');
  await press('Ranking');
  await settle(100);
  await press('Creators');
  // Forgets the views tracked on the way to the ranking but leaves the spy in place, so that only
  // the way back is counted.
  tracked.mockClear();
  act(() => void pressHardwareBack());
  await settle(100);
  // The lengths of arrays have to match here too, so a second view, of whichever board, would fail
  // the test.
  expect(tracked.mock.calls).toMatchObject([[{ leaderboard_name: 'This Live' }]]);
});

const cohosts = { events: { COHOST_GIFTING_DATA: { cohostGiftingEnabled: true } } };

// The cases follow mayStillGift in LeaderboardTab: a viewer is asked while they have no place, the
// streamer only when cohosts may be gifted.
test.each<[string, ScreenChanges, boolean]>([
  ['a viewer without a place', { phone: { user: 'nobody' } }, true],
  ['a viewer with a place', {}, false],
  ['the streamer', { phone: { user: 'ravi' } }, false],
  ['the streamer, who may gift cohosts', { phone: { user: 'ravi' }, ...cohosts }, true],
])('below the board, %s is asked to gift or not', async (_, changes, isAsked) => {
  await openScreen('Top supporters', changes);
  // Rows have to be there first. On a board without any, a viewer is not asked either, and a
  // missing button would prove nothing.
  expect(screen.getAllByText(BEST)).not.toHaveLength(0);
  expect(screen.queryAllByText('Start Gifting').length > 0).toBe(isAsked);
});
