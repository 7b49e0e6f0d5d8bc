/*
 * Runs the campaign page and its "See all" screen against a simulated server and host, and checks
 * what they show, what they ask the server for and what they tell the host. The early tests go
 * through the simulated network; later ones put spies on the leaderboard service or the document
 * cache to force failures and unusual data. The request log is shared by all tests, so it is
 * emptied before each one, and again inside a test where only later requests count.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { follows } from '../../../../simulator/api/follows';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { restart } from '../../../../simulator/host/restart';
import { users } from '../../../../simulator/host/users';
import { config } from '../../../app/config';
import { useUserStore } from '../../../app/user/userStore';
import { JsonFetchService } from '../../../ui/documents/JsonFetchService';
import { LiveLeaderboardService } from '../../service';
import type { LeaderboardRecord } from '../../types';

const PAGE = 'Campaign';
const SEE_ALL = 'Campaign, see all';

beforeEach(() => {
  // Emptied in place: the import is the very array that requests are written to, and can't be
  // assigned anew.
  traffic.length = 0;
});
// Also puts back the replaced `isDebug`, so that no later test inherits it.
afterEach(() => jest.restoreAllMocks());

const boardRequests = () =>
  traffic.filter(({ path }) => path.endsWith('/campaigns')).map(({ query }) => query);
const first = (text: string) => screen.getAllByText(text)[0] as ReturnType<typeof screen.getByText>;
/**
 * The event climbs from the handle to the nearest parent that takes `onEndReached`, which is its
 * list.
 */
const reachEnd = async () => {
  fireEvent(first('@diya'), 'endReached');
  await settle();
};
const pressBack = async () => {
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
};

test('the page holds the first ten of each board; "See all" opens the others, once', async () => {
  await openScreen(PAGE);
  await reachEnd();
  const board = { campaignType: 't20_campaign', limit: '10' };
  // Two requests although an end was reached: lists within the page have `fetchOnEndReached` off.
  // Neither has an offset, as both are first pages.
  expect(boardRequests()).toEqual([
    { ...board, type: 'gifters' },
    { ...board, type: 'creators' },
  ]);
  // The pull raises `pulls` from 0 to 1, which is the key of both lists. They mount anew and ask
  // once more: 2 + 2 = 4.
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await settle();
  expect(boardRequests()).toHaveLength(4);

  const seeAll = screen.getByText('See all');
  // Both presses fall into one act, before the screen can change between them.
  act(() => {
    fireEvent.press(seeAll);
    fireEvent.press(seeAll);
  });
  await settle();
  traffic.length = 0;
  // Four ends reached, but two requests: the first page was loaded before the log was emptied, and
  // the page at offset 20 is the last.
  for (let page = 0; page < 4; page++) await reachEnd();
  expect(boardRequests().map(({ offset }) => offset)).toEqual(['10', '20']);

  // One step back must show the page again. A second "See all" screen would still cover it.
  await pressBack();
  expect(screen.getByText('Play for your city')).toBeOnTheScreen();
});

test.each([PAGE, SEE_ALL])(
  '%s: offline first, then online, always with one way back',
  async (name) => {
    await restart(name, { condition: 'offline' });
    expect(screen.getByText('OOPS!')).toBeOnTheScreen();
    expect(screen.getAllByLabelText('Back')).toHaveLength(1);

    // The delayed answer makes the time between error and content long enough to look at: the
    // error must be gone by then, with one way back still there.
    network.condition = 'slow';
    network.slowBy = 200;
    fireEvent.press(screen.getByText('Refresh'));
    await settle();
    expect(screen.queryByText('OOPS!')).toBeNull();
    expect(screen.getAllByLabelText('Back')).toHaveLength(1);

    await screen.findAllByText('@diya', {}, { timeout: 5000 });
    expect(screen.getAllByLabelText('Back')).toHaveLength(1);
  },
);

// For this name neither a layout nor a leaderboard block turns up, so `DocumentScreen` draws its
// empty screen with a header. No other screen lies below, so going back closes the host's screen.
test.each(['', 'see-all/'])('a document without content leaves a way back (%s)', async (where) => {
  await openScreen(`/campaign-leaderboard/${where}supportTooltip`);
  expect(screen.getByText('No Data Found')).toBeOnTheScreen();
  await pressBack();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('a failed board can be asked for again, at its begin and further down', async () => {
  const ask = jest.spyOn(LiveLeaderboardService, 'fetchCampaignLeaderboard');
  // Only the next call fails; the ones after it reach the real service again.
  ask.mockRejectedValueOnce(new Error('away'));
  await openScreen(SEE_ALL);
  // A failure must not read like a board without users.
  expect(screen.queryByText('No Records')).toBeNull();
  fireEvent.press(screen.getByText('Refresh'));
  await settle();

  ask.mockRejectedValueOnce(new Error('away'));
  await reachEnd();
  traffic.length = 0;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  // The retry asks for the page that failed and not for the first one again. The failed call
  // itself never got as far as the network.
  expect(boardRequests()).toMatchObject([{ offset: '10' }]);
});

/**
 * Shows these records as the whole first board. `RankedUsers` turns the offset -7 into -1, which
 * ends the list, and further calls get an answer without any fields.
 */
const showBoard = async (...records: LeaderboardRecord[]) => {
  jest
    .spyOn(LiveLeaderboardService, 'fetchCampaignLeaderboard')
    .mockResolvedValueOnce({ records, offset: -7 })
    .mockResolvedValue({});
  await openScreen(SEE_ALL);
};

test('who is followed already reads so; the server can’t take back what this phone has done', async () => {
  // The phone already follows g3 while the server denies it, and g2 is known from the server
  // alone. Both must read "Following".
  useUserStore.setState({ followUserList: { g3: true } });
  await showBoard(
    { user_id: 'g2', user_handle: 'diya', is_followed: true },
    { user_id: 'g3', user_handle: 'dev', is_followed: false },
  );
  expect(screen.getAllByText('Following')).toHaveLength(2);
  fireEvent.press(first('Following'));
  await settle();
  expect(follows.asha).toEqual({ g2: false });
  // Matches the whole text, so the "Following" that g3 keeps doesn't count.
  expect(screen.getByText('Follow')).toBeOnTheScreen();
});

test('a row shows what its record has, and two taps on it open one profile', async () => {
  await showBoard(
    { user_id: 'g2', user_handle: 'diya', score: 0 },
    { user_id: users.asha.userId, user_handle: 'asha', rank: 128, score: 1200, profile_pic: 'pic' },
  );
  // The first record has no rank, so its place in the list stands in: index 0 + 1 = 1.
  expect(screen.getByText('1')).toBeOnTheScreen();
  expect(screen.getByText('128')).toBeOnTheScreen();
  expect(screen.getByText('1,200')).toBeOnTheScreen();
  // A score of 0 is left out altogether.
  expect(screen.queryByText('0')).toBeNull();
  // The picture carries this label, and only asha's record has one.
  expect(screen.getAllByLabelText(/Profile of/)).toHaveLength(1);
  // Asha is the viewer, whose own row has no button.
  expect(screen.getAllByText('Follow')).toHaveLength(1);

  fireEvent.press(screen.getByLabelText('Profile of asha'));
  // Picture and handle both lead to the profile; the second tap must not add another launch.
  fireEvent.press(screen.getByText('@asha'));
  await settle(1100);
  const opened = host.argsOf('Launcher.launch').map(([request]) => JSON.parse(request as string));
  expect(opened).toMatchObject([{ userId: users.asha.userId, referrer: 't20_campaign' }]);
});

test.each([false, true])('odd parts of a document stop nothing (debug: %s)', async (isDebug) => {
  const picture = { url: 'https://pictures.example/cup.png', width: 4, height: 2 };
  const board = {
    type: 'leaderboard',
    leaderboardName: 'League',
    types: [{ key: 'a', value: 'A' }],
  };
  jest.spyOn(JsonFetchService, 'getCache').mockReturnValue({
    ALL_IMAGES: { cup: picture },
    layout: [
      { type: 'image', id: 'lost' },
      { type: 'carousel', images: ['lost', 'cup'] },
      { type: 'carousel' },
      { type: 'hologram' },
      { type: 'paragraph', heading: 'Play', headingClasses: 'nobody-knows text-[#123456]' },
      board,
      { ...board, leaderboardName: 'Second', seeAllButton: true },
    ],
  });
  jest.spyOn(console, 'log').mockImplementation();
  // The launch record says so.
  jest.spyOn(config, 'setIsDebug').mockImplementation();
  jest.replaceProperty(config, 'isDebug', isDebug);
  await openScreen(PAGE);
  expect(screen.getAllByLabelText('Back')).toHaveLength(1);
  expect(screen.getByText('Play')).toHaveStyle({ color: '#123456' });
  // Both boards are drawn with the settings of the first block, so "Second" appears nowhere. The
  // button is taken from each block itself, hence one "See all".
  expect(screen.getAllByText('League')).toHaveLength(2);
  expect(screen.getAllByText('See all')).toHaveLength(1);
  // The unknown "hologram" is named in debug mode and otherwise skipped.
  expect(screen.queryAllByText(/not supported yet/)).toHaveLength(isDebug ? 1 : 0);
});
