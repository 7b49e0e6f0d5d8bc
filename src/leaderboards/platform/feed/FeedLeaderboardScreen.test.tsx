/*
 * Drives the feed's boards through the simulator, from the config to the rows, the podium, the
 * footer and the video tiles. Most tests open a single mocked tab and read the handles in the
 * order they are rendered. Where answers must come late or out of order, the service is mocked
 * with promises that the test resolves by hand. Requests, host calls and tracked events then tell
 * what happened behind the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { boardDesk } from '../../../../simulator/api/leaderboards';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { useUserStore } from '../../../app/user/userStore';
import { LiveLeaderboardService } from '../../service';
import type { LeaderboardPage, LeaderboardTabConfig } from '../../types';
import { includeLiveDataAtom, lasting, selectedSubCategoryIndexAtom } from '../values';

const BOARDS = 'Platform boards, feed';

// These stores outlive a screen. Without the reset, a board chosen or a user followed in one test
// would greet the next.
beforeEach(() => {
  lasting.store.set(includeLiveDataAtom, false);
  lasting.store.set(selectedSubCategoryIndexAtom, {});
  useUserStore.setState({ followUserList: {} });
});
afterEach(() => jest.restoreAllMocks());

/**
 * The ids are built from the label, so 'Gifters' has the boards gifters-today, gifters-week and
 * gifters-ever.
 */
const tab = (leaderboardLabel: string): LeaderboardTabConfig => ({
  leaderboardLabel,
  faqKey: leaderboardLabel,
  subCategories: ['today', 'week', 'ever'].map((title) => ({
    leaderboardId: `${leaderboardLabel.toLowerCase()}-${title}`,
    title,
  })),
});

/** One tab alone, or its neighbour's users would be among those on the screen. */
async function openTab(label: string, changes?: Parameters<typeof openScreen>[1]) {
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboardConfig')
    .mockResolvedValue({ leaderboardTabs: [tab(label)] });
  await openScreen(BOARDS, changes);
}

/**
 * One query for each request whose path ends so, which makes its length the number of requests.
 */
const asked = (end: string) =>
  traffic.filter(({ path }) => path.endsWith(end)).map(({ query }) => query);
/**
 * The children may be one string or several pieces, so they are joined before the @ is cut off.
 * The podium comes first, then the rows, then the footer. It throws if there is no handle at all.
 */
const handles = () =>
  screen.getAllByText(/^@/).map(({ props }) => [props.children].flat().join('').slice(1));
/**
 * The event is fired at the first handle and climbs to the nearest ancestor that handles it, which
 * is the list.
 */
const inList = (event: string) =>
  act(async () => fireEvent(screen.getAllByText(/^@/)[0] as never, event));

test('whoever has risen to the podium stands there, and nowhere else', async () => {
  boardDesk.placeToday = 5;
  await openTab('Gifters');
  // The viewer's own row is below the others, too.
  expect(handles().filter((handle) => handle === 'asha')).toHaveLength(2);
  // Whoever holds the third place now must give it up to the viewer after the refresh.
  const third = handles()[2];

  boardDesk.placeToday = 3;
  await inList('refresh');
  await settle();
  expect(handles()[2]).toBe('asha');
  expect(handles()).not.toContain(third);
  // No handle twice: a viewer on the podium has neither a row nor a footer besides.
  expect(new Set(handles()).size).toBe(handles().length);
  expect(trackedEvents(1018).map((event) => event.leaderboard_position)).toEqual(['5', '3']);
});

test('later rows leave the podium, the own place and the events alone', async () => {
  await openTab('Gifters');
  const before = handles();
  await inList('endReached');
  await settle();
  // The first page asks without a query and brings 13 rows, so the next one starts at offset 13.
  expect(asked('/gifters-today/records')).toEqual([{}, { limit: '13', offset: '13' }]);
  expect(handles().slice(0, 13)).toEqual(before.slice(0, 13));
  expect(handles().at(-1)).toBe('asha');
  // Rows that are added to a page are no new view of the board, so the single event stands.
  expect(trackedEvents(1018)).toHaveLength(1);
});

// The last column is the text expected for the place, and its length also says whether there is a
// footer: 12,345 reads 12.3K+, 0 reads N/A, and a place on the podium or no viewer at all gives
// none.
test.each<[string, LeaderboardPage['viewer_info'], string[]]>([
  ['below the podium', { user_handle: 'me', rank: 12_345 }, ['12.3K+']],
  ['without a place', { user_handle: 'me', rank: 0 }, ['N/A']],
  ['on the podium', { user_handle: 'me', rank: 3 }, []],
  ['that is not logged in', undefined, []],
])('the own row of a viewer %s', async (_, viewer_info, places) => {
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard')
    .mockResolvedValue({ leaderboard_records: [{ user_handle: 'first' }], viewer_info });
  await openTab('Gifters');
  expect(handles()).toEqual(['first', ...places.map(() => 'me')]);
  expect(screen.queryAllByText(/K|N\/A/).map(({ props }) => props.children)).toEqual(places);
});

test('of two boards chosen quickly the last one stays', async () => {
  await openTab('Gifters');
  const answers: ((page: LeaderboardPage) => void)[] = [];
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard')
    .mockImplementation(() => new Promise((answer) => answers.push(answer)));
  fireEvent.press(screen.getByText('week'));
  fireEvent.press(screen.getByText('ever'));
  // Answered in reverse: the later choice first, then the one it replaced, whose list is gone by
  // now.
  await act(async () => answers[1]?.({ leaderboard_records: [{ user_handle: 'ever' }] }));
  await act(async () => answers[0]?.({ leaderboard_records: [{ user_handle: 'week' }] }));
  expect(handles()).toEqual(['ever']);
  // The board of the week was left before it had a page, so it has no event.
  expect(trackedEvents(1018).map(({ type }) => type)).toEqual(['today', 'ever']);
});

test('"Gifts from Live" leaves the user on their tab and board, however fast it is flipped', async () => {
  await openScreen(BOARDS);
  fireEvent.press(screen.getByText('Creators'));
  // Other tabs have a board of this name too. The second match is the one of Creators, as the
  // event below confirms.
  fireEvent.press(screen.getAllByText('This week')[1] as never);
  await settle();

  // Slow enough for all three flips to happen before an answer arrives. The title stays meanwhile,
  // and the tabs are gone.
  Object.assign(network, { condition: 'slow', slowBy: 100 });
  const flip = (isOn: boolean) =>
    act(async () => fireEvent(screen.getByLabelText('Gifts from Live'), 'valueChange', isOn));
  await flip(true);
  await flip(false);
  await flip(true);
  expect(screen.getByText('English Leaderboard')).toBeOnTheScreen();
  expect(screen.queryByText('Creators')).toBeNull();
  await waitFor(() =>
    expect(trackedEvents(1018).at(-1)).toMatchObject({
      leaderboard_name: 'Creators',
      type: 'This week',
      liveToggle: true,
    }),
  );
  // Had an answer to an earlier flip mounted the boards as well, there would be more than one
  // request.
  expect(asked('/allstars-week/records')).toHaveLength(1);
});

test('the switch for live gifts is none of the videos', async () => {
  await openScreen(BOARDS);
  fireEvent.press(screen.getByText('Videos'));
  // The tab that has settled decides, so a press on it is enough to take the switch away.
  expect(screen.queryByText('Gifts from Live')).toBeNull();
});

const openVideo = async () => {
  fireEvent.press(screen.getByText('#02'));
  await settle();
};

test('a video is played by the Android host', async () => {
  await openTab('Videos');
  expect(screen.getByText('#01')).toBeOnTheScreen();
  await openVideo();
  await openVideo();
  // Two presses, but the host is to be launched once. The rank is 2 because the tile #02 has index
  // 1.
  expect(host.argsOf('Launcher.launch').map(([json]) => JSON.parse(json as string))).toEqual([
    {
      action: 'open_activity',
      type: 'short_video_top_supporters',
      postId: expect.stringMatching(/^post-/),
      referrer: 'for_you_lboard',
      leaderboardId: 'videos-today',
      postRank: 2,
    },
  ]);
});

test('an iPhone tells who made a video', async () => {
  await openTab('Videos', { phone: { platform: 'ios' } });
  await openVideo();
  fireEvent.press(screen.getByText('Profile'));
  expect(host.argsOf('Launcher.launch')[0]?.[1]).toBe('for_you_lboard');
  // Going to the profile also closes the modal.
  expect(screen.queryByText('Profile')).toBeNull();
});

test('what the server says of follows holds, and a tile turns it round', async () => {
  // The store says followed, the record says nothing of it, and the tile must go by the record: it
  // offers Follow.
  useUserStore.setState({ followUserList: { g1: true } });
  jest.spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard').mockResolvedValue({
    leaderboard_records: [{ user_id: 'g1', user_handle: 'meera', post_meta: { viewCount: 1500 } }],
  });
  await openTab('Videos');
  expect(screen.getByText('1.5K')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Follow'));
  await settle();
  expect(screen.getByText('Following')).toBeOnTheScreen();
  expect(asked('/requestType49')).toHaveLength(1);
});

test('an answer for the last user marks nobody as followed by the next one', async () => {
  await openTab('Gifters');
  const answers: ((page: LeaderboardPage) => void)[] = [];
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard')
    .mockImplementation(() => new Promise((answer) => answers.push(answer)));
  fireEvent.press(screen.getByText('week'));
  act(() => host.logIn('ravi'));
  // The first request was made for the old user and the second for ravi. Answering the first must
  // leave the follows empty.
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () =>
    answers[0]?.({ leaderboard_records: [{ user_id: 'g1', is_followed: true }] }),
  );
  expect(useUserStore.getState().followUserList).toEqual({});
});

test('boards that did not load have a way out and a retry', async () => {
  await openScreen(BOARDS, { condition: 'failing' });
  // The header stands outside the part that failed, so Back is there beside the retry.
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Creators')).toBeOnTheScreen();
});

test('a tab without boards asks for none', async () => {
  // Without subcategories there is no board to ask for, and the list must show itself empty
  // without a request.
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboardConfig')
    .mockResolvedValue({ leaderboardTabs: [{ faqKey: 'a', leaderboardLabel: 'A' }] });
  await openScreen(BOARDS);
  expect(screen.getByText('No Records')).toBeOnTheScreen();
  expect(asked('/records')).toEqual([]);
});
