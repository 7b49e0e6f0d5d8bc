/*
 * Runs the platform boards as whole screens on the simulated host, and checks what is tracked, who
 * counts as followed, and what stays on screen while a board loads or fails. Tests that need known
 * rows go through openTab, which replaces the config and board requests before the screen opens.
 * The others take the simulator's own answers. The store of followed users outlives a single test,
 * so it is emptied before each, and the spies are taken off afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { EventModule } from '../../../app/analytics/EventModule';
import { useUserStore } from '../../../app/user/userStore';
import { LiveLeaderboardService } from '../../service';
import type { LeaderboardPage } from '../../types';

const BOARDS = 'Platform boards';

beforeEach(() => useUserStore.setState({ followUserList: {} }));
afterEach(() => jest.restoreAllMocks());

/**
 * The id doubles as the handle, so a row can be found on screen as @ and its id.
 */
const person = (user_id: string, follower_counts = 0) => ({
  user_id,
  user_handle: user_id,
  follower_counts,
});
/**
 * Spying again on a method that is already spied on gives back the same mock, so a test can call
 * this after openTab to change the next answer.
 */
const fetchBoard = () => jest.spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard');

/** One tab alone, or its neighbour's users would be among those on the screen. */
async function openTab(
  leaderboardLabel: string,
  page: LeaderboardPage,
  changes?: Parameters<typeof openScreen>[1],
) {
  // Two boards, so that a test can switch from Today, which is chosen first, to Week.
  const subCategories = [
    { leaderboardId: 'today', title: 'Today' },
    { leaderboardId: 'week', title: 'Week' },
  ];
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboardConfig')
    .mockResolvedValue({ leaderboardTabs: [{ faqKey: 'a', leaderboardLabel, subCategories }] });
  // The answers must be in place before the screen opens, because the tab loads its first board as
  // soon as it is drawn.
  fetchBoard().mockResolvedValue(page);
  await openScreen(BOARDS, changes);
}

const live = { liveStreamData: { liveStreamId: 'live-1', userRole: 'Cohost', noOfCohost: 2 } };
const viewer_info = { rank: 7, score: 120 };
/**
 * For the festival's tab these fixed words replace both the usual board name and the viewer's
 * score.
 */
const festival = { leaderboard_name: 'Dazadi Vudo', leaderboard_metric_value: 'Bonus Ririro' };
// The same live stream data is given on both platforms, but the Cohost role and the number of
// cohosts are expected on iOS, where iosEventData is spread into the event. An ordinary tab is
// named by its label and its board, here Gifters_Today.
test.each([
  ['android', 'Gifters', { leaderboard_name: 'Gifters_Today', user_role: 'User' }],
  ['ios', 'Gifters', { leaderboard_metric_value: '120', user_role: 'Cohost', no_of_cohost: 2 }],
  ['android', 'Dazadi Vudo', { ...festival, referrerComponent: 'Dazadi Vudo' }],
] as const)('what is told on %s of the tab %s', async (platform, label, told) => {
  const track = jest.spyOn(EventModule, 'trackEventWithBalances');
  await openTab(label, { viewer_info }, { phone: { platform }, componentData: live });
  // Comparing the whole list of calls also proves that the event is sent once. The rank 7 is
  // expected as the text '7'.
  expect(track.mock.calls).toEqual([
    [
      expect.objectContaining({
        eventId: 1018,
        livestreamId: 'live-1',
        leaderboard_position: '7',
        ...told,
      }),
    ],
  ]);
});

test('a tab is told of when it comes to rest, and how old its board is', async () => {
  await openScreen(BOARDS);
  expect(screen.getByText('Last Updated at 12m ago')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Creators'));
  fireEvent.press(screen.getByText('Gifters'));
  // Coming back to Gifters tells of it again although its page is unchanged, since the effect in
  // useBoardView also depends on whether the tab is in view.
  expect(trackedEvents(1018).map((event) => event.leaderboard_name)).toEqual([
    'Gifters_Today',
    'Creators_Today',
    'Gifters_Today',
  ]);
});

test('whoever was followed on this phone stays so, whatever a slower server says', async () => {
  useUserStore.setState({ followUserList: { one: true } });
  await openTab('Gifters', {
    leaderboard_records: [
      { ...person('one'), is_followed: false },
      { ...person('two'), is_followed: true },
    ],
  });
  // The server's false for 'one' doesn't undo the follow kept on the phone, while its true for
  // 'two' is added.
  expect(useUserStore.getState().followUserList).toEqual({ one: true, two: true });
});

test('the old board stays until the new one is there, and a failure leaves the way to others', async () => {
  await openTab('Gifters', { leaderboard_records: [person('one')] });
  // A placeholder until the promise below is made. Its executor runs at once, so fail is the real
  // reject before Week is pressed.
  let fail = (_: Error) => {};
  // Holds for one request. The later return to Today gets the standing answer from openTab again.
  fetchBoard().mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  fireEvent.press(screen.getByText('Week'));
  expect(screen.getByText('@one')).toBeOnTheScreen();
  await act(async () => fail(new Error('away')));
  expect(screen.getByText('Refresh')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('switch-button-0'));
  await settle();
  expect(screen.getByText('@one')).toBeOnTheScreen();
});

test("a late answer changes nobody else's number of followers", async () => {
  // These three fill the podium, which makes 'fourth' the first row of the list below it.
  const records = ['a', 'b', 'c'].map((id) => person(id));
  await openTab('Gifters', {
    leaderboard_records: [...records, person('fourth', 120), person('fifth', 57)],
  });
  // The delay leaves time to open another user's profile before the follow is answered.
  Object.assign(network, { condition: 'slow', slowBy: 200 });
  fireEvent.press(screen.getAllByText('Follow')[0] as never);
  await settle();
  fireEvent.press(screen.getByText('@fifth'));
  expect(screen.getByText('57 followers')).toBeOnTheScreen();
  await waitFor(() => expect(host.argsOf('Toast.show')).toHaveLength(1));
  expect(host.argsOf('Toast.show')[0]?.[0]).toBe('Ririro! Now following @fourth');
  // Checked again after the toast, when the late answer for 'fourth' has arrived: the open profile
  // of 'fifth' must still show 57.
  expect(screen.getByText('57 followers')).toBeOnTheScreen();
});

test('questions open once, with all tabs', async () => {
  await openScreen(BOARDS);
  const icon = screen.getByLabelText('Live Leaderboard FAQ');
  fireEvent.press(icon);
  // The second press comes before the first has settled. One press on Back must then be enough to
  // return to the boards, which it wouldn't be had two pages opened.
  fireEvent.press(icon);
  await settle();
  expect(screen.getByText('Dazadi Vudo')).toBeOnTheScreen();
  expect(traffic.some(({ path }) => path.endsWith('/faqs/gifters'))).toBe(true);
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(screen.getByText(/^Last Updated/)).toBeOnTheScreen();
});
