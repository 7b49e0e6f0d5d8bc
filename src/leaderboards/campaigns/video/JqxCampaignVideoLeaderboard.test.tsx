/*
 * Plays the video campaign through its screen: loading, switching tabs, and presses on podium,
 * rows and follow buttons. Results are read from the simulated host's launches, the network's
 * traffic and the user store. answerWith() queues one answer ahead of the load that shall get it,
 * and such an answer never shows in traffic.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { useUserStore } from '../../../app/user/userStore';
import { LiveLeaderboardService } from '../../service';

const PAGE = 'Video campaign';
const REFERRER = 'jqx_campaign_leaderboard';

const launched = () => host.argsOf('Launcher.launch').map(([json]) => JSON.parse(String(json)));
const answerWith = (...leaderboard_records: object[]) =>
  jest
    .spyOn(LiveLeaderboardService, 'fetchJqxCampaignVideoLeaderboard')
    .mockResolvedValueOnce({ leaderboard_records });

test('a board that does not load leaves the rest of the page, and loads on request', async () => {
  await openScreen(PAGE, { condition: 'failing', phone: { platform: 'ios' } });
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  expect(screen.getByText('Top Gifters')).toBeOnTheScreen();
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getAllByText('View')).toHaveLength(17);
});

test('each tab asks anew, and an answer for the other one changes nothing', async () => {
  useUserStore.setState({ followUserList: {} });
  // Stands in until the promise below is made, which puts its own resolve here; the test can then
  // answer when it likes.
  let answerLate = (_: object) => {};
  jest.spyOn(LiveLeaderboardService, 'fetchJqxCampaignVideoLeaderboard').mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = resolve;
    }),
  );
  await openScreen(PAGE);
  fireEvent.press(screen.getByText('Top Gifters'));
  await settle();
  const marks = useUserStore.getState().followUserList;
  expect(Object.values(marks)).toEqual(expect.arrayContaining([true, false]));

  answerLate({ leaderboard_records: [{ user_id: 'late', user_handle: 'late' }] });
  await settle();
  expect(screen.queryByText('@late')).toBeNull();
  // toBe asks for the very same object, so even a late write of equal marks would fail.
  expect(useUserStore.getState().followUserList).toBe(marks);

  fireEvent.press(screen.getByText('Top Gifted Videos'));
  // Checked before anything settles: the gifters' rows have to go at the press, not when the new
  // answer comes.
  expect(screen.queryByText('Spent ')).toBeNull();
  await settle();
  expect(screen.getAllByText('View')).toHaveLength(17);
  // Gifters once and videos once; the first load was answered by the mock and sent nothing.
  expect(traffic.filter(({ path }) => path.endsWith('leaderboard/campaign'))).toHaveLength(2);
});

test('a press on the podium plays the video, or else shows the user', async () => {
  const records = [
    { user_id: 'u1', user_handle: 'one', post_id: 'post-1' },
    { user_id: 'u2', user_handle: 'two' },
  ];
  answerWith(...records);
  await openScreen(PAGE);
  fireEvent.press(screen.getByText('@one'));
  // Gives the first press time to end, as the podium takes one at a time and would swallow the
  // second.
  await settle(350);
  fireEvent.press(screen.getByText('@two'));
  await settle(350);

  // Each tab asks anew, so the same records are queued again. On this tab the press on "one" leads
  // to the profile, although the record has a post.
  answerWith(...records);
  fireEvent.press(screen.getByText('Top Gifters'));
  await settle();
  fireEvent.press(screen.getByText('@one'));
  const video = { action: 'open_activity', type: 'video_player', postId: 'post-1' };
  expect(launched()).toEqual([
    { ...video, referrer: REFERRER },
    { type: 'profile', userId: 'u2', referrer: REFERRER },
    { type: 'profile', userId: 'u1', referrer: REFERRER },
  ]);
});

test('two taps on "View" open the player once, and no profile over it', async () => {
  await openScreen(PAGE);
  const [view] = screen.getAllByText('View');
  fireEvent.press(screen.getAllByLabelText(/Profile of/)[0] as typeof view);
  fireEvent.press(view);
  fireEvent.press(view);
  // Longer than the 1000 milliseconds that a row waits, so a profile that was not dropped would
  // have opened by now.
  await settle(1100);
  expect(launched()).toMatchObject([{ type: 'video_player' }]);
});

test('follows with two quick taps and unfollows with a later one, but never the viewer', async () => {
  useUserStore.setState({ followUserList: {} });
  const own = { user_id: useUserStore.getState().userData?.userId, user_handle: 'asha' };
  // Four times the viewer fills the podium and the first row below it, so the single "Follow" that
  // getByText demands can only belong to "five".
  answerWith(own, { ...own }, { ...own }, { ...own }, { user_id: 'u5', user_handle: 'five' });
  await openScreen(PAGE);
  const follows = () =>
    traffic.filter(({ path }) => path === '/requestType49').map(({ sent }) => sent);
  const button = screen.getByText('Follow');
  // Both presses fall into one act, so the button is not drawn anew between them.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle(350);
  fireEvent.press(screen.getByText('Following'));
  await settle();
  // The lists must be equally long, so the two quick taps count as one request.
  expect(follows()).toMatchObject([
    {
      message: {
        f: 1,
        u: 'u5',
        referrer: { livestreamId: 'unknown', currentScreen: REFERRER, referrerSource: REFERRER },
      },
    },
    { message: { f: 0, u: 'u5' } },
  ]);
});
