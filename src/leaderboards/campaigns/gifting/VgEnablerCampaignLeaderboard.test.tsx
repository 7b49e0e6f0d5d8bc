/*
 * Drives the gifting campaign through its screen, against a simulated host and a network that the
 * tests let fail and recover. The small helpers read what came out of it: requests() the queries
 * that were sent, handles() the names as they are drawn, while scroll() plays the list's own
 * events. Where a test needs odd data, answerWith() replaces one answer of the service, and has to
 * be called before openScreen() starts the load.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { boardDesk } from '../../../../simulator/api/leaderboards';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { EventModule } from '../../../app/analytics/EventModule';
import { useUserStore } from '../../../app/user/userStore';
import { LiveLeaderboardService } from '../../service';
import type { CampaignVideoLeaderboardPage } from '../../types';

const PAGE = 'Gifting campaign';
const inLiveRoom = { liveStreamData: { liveStreamId: 'live-1', hostId: '1002' } };

const requests = () =>
  traffic.filter(({ path }) => path.endsWith('/campaign/leaderboard')).map(({ query }) => query);
/**
 * A row draws "@" and the handle as two children, so they are joined before the "@" is cut off.
 * The podium comes first, in the order second, first, third, so index 1 is the winner.
 */
const handles = () =>
  screen.getAllByText(/^@/).map(({ props }) => [props.children].flat().join('').slice(1));
/**
 * The event climbs from the title to the nearest ancestor that handles it, so the title has to lie
 * inside the list.
 */
const scroll = (event: string, nativeEvent: object = {}) =>
  act(async () => fireEvent(screen.getByText('Top gifters'), event, { nativeEvent }));
const answerWith = (page: CampaignVideoLeaderboardPage) =>
  jest.spyOn(LiveLeaderboardService, 'fetchCampaignVideoLeaderboard').mockResolvedValueOnce(page);

// The store outlives a test, so follows seeded by one would show up in the next.
beforeEach(() => useUserStore.setState({ followUserList: {} }));

test('an iPhone leaves a campaign that does not load, and a retry shows it', async () => {
  await openScreen(PAGE, { condition: 'failing', phone: { platform: 'ios' } });
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);

  await openScreen(PAGE, { condition: 'failing' });
  // A failed load has no first answer, and without one useCampaignView tells nothing.
  expect(trackedEvents(1018)).toEqual([]);
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Top gifters')).toBeOnTheScreen();
  expect(trackedEvents(1018)).toHaveLength(1);
  expect(requests().at(-1)).toMatchObject({
    campaignName: 'earnzubise',
    leaderBoardType: 'TOP_GIFTER',
    limit: '13',
  });
});

test('later pages bring their follows, and leave podium and events alone', async () => {
  await openScreen(PAGE);
  const first = handles();
  expect(new Set(first).size).toBe(13);
  // g1 comes with the second page, so its mark further down shows that later answers are seeded,
  // too.
  expect(useUserStore.getState().followUserList).not.toHaveProperty('g1');

  await scroll('endReached');
  await settle();
  // The first answer names 13 as the place to go on from, and campaignPage sends it as the next
  // offset.
  expect(requests().map(({ offset }) => offset)).toEqual(['0', '13']);
  expect(handles().slice(0, 13)).toEqual(first);
  expect(screen.getByText('Top gifters')).toBeOnTheScreen();
  expect(useUserStore.getState().followUserList).toMatchObject({ g1: true, g2: false });
  expect(trackedEvents(1018)).toHaveLength(1);
});

test('nobody is lost or stands twice when the places have changed', async () => {
  await openScreen(PAGE);
  const [, winner] = handles();
  boardDesk.placeEver = 1;
  await scroll('refresh');
  await settle();
  expect(handles()[1]).toBe('asha');
  // Had the fresh answer been merged into the old rows, the former winner would still be here.
  expect(handles()).not.toContain(winner);
  expect(new Set(handles()).size).toBe(13);
});

test('the own row is pinned while the page is scrolled down', async () => {
  await openScreen(PAGE);
  const layoutMeasurement = { width: 390, height: 800 };
  const contentSize = { width: 390, height: 5000 };
  const scrollTo = (y: number) =>
    scroll('scroll', { contentOffset: { x: 0, y }, contentSize, layoutMeasurement });
  // 300 is still too little and 301 is enough: the limit itself does not pin the viewer's row,
  // whose place is 41.
  await scrollTo(300);
  expect(screen.queryByText('41')).toBeNull();
  await scrollTo(301);
  expect(screen.getByText('41')).toBeOnTheScreen();

  // A list that begins anew begins at its top.
  network.condition = 'failing';
  await scroll('refresh');
  await settle();
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.queryByText('41')).toBeNull();
});

test.each([
  ['android', { hostId: '1002', no_of_cohost: 0, screenMode: null }],
  ['ios', { hostId: '1002' }],
] as const)('the look at a campaign, as %s tells it', async (platform, more) => {
  const track = jest.spyOn(EventModule, 'trackEventWithBalances');
  await openScreen(PAGE, { phone: { platform }, componentData: inLiveRoom });
  const event = track.mock.lastCall?.[0] ?? {};
  expect(event).toMatchObject({
    eventId: 1018,
    livestreamId: 'live-1',
    currentScreen: 'vg_enabler_leaderboard',
    leaderboard_name: 'earnzubise',
    leaderboard_position: '41',
    leaderboard_metric: 'Ririro spent',
    leaderboard_metric_value: 20,
    user_role: 'User',
    ...more,
  });
  // toMatchObject lets further keys pass, so their absence on an iPhone needs a check of its own.
  expect('no_of_cohost' in event).toBe(platform === 'android');
});

test('a campaign of an unknown make is shown as far as it goes', async () => {
  // No record brings a rank, so the places follow from the order: d gets 4 and stands below the
  // podium.
  const gifters = ['a', 'b', 'c', 'd'].map((user_handle) => ({ user_handle, score: 5 }));
  answerWith({
    metaData: {
      bannerDetails: {
        components: [
          { type: 'hologram' } as never,
          { type: 'banner' },
          { type: 'video', data: { url: 'film.mp4', width: 'wide', height: '90px' } },
          { type: 'paragraph', data: { heading: 'Rules', orderedList: { items: ['Give'] } } },
        ],
      },
    },
    leaderboardDetails: { leaderboard_records: gifters },
  });
  await openScreen(PAGE);
  expect(screen.getByText(' 1. Give')).toBeOnTheScreen();
  // "wide" can't be read and gives way to 328, while "90px" becomes 90.
  expect(screen.getByLabelText('Play video')).toHaveStyle({ width: 328, height: 90 });
  expect(handles()).toEqual(['b', 'a', 'c', 'd']);
  expect(screen.getByText('4')).toBeOnTheScreen();
});

test.each([
  ['no board at all', {}, null],
  ['nobody on it', { leaderboardDetails: {} }, 'No Records'],
])('a campaign with %s', async (_, page, text) => {
  const components = [{ type: 'paragraph', data: { heading: 'Soon' } }] as never;
  // Without leaderboardDetails there is no board to speak of; with empty ones the page says that
  // nobody is on it.
  answerWith({ metaData: { bannerDetails: { components } }, ...page });
  await openScreen(PAGE);
  expect(screen.getByText('Soon ')).toBeOnTheScreen();
  expect(screen.queryByText('No Records')?.props.children ?? null).toBe(text);
});

test('taps on gifters open the last profile, and none after the page has closed', async () => {
  await openScreen(PAGE);
  const launched = () => host.argsOf('Launcher.launch').map(([json]) => JSON.parse(String(json)));
  const [, , , fourth, fifth] = handles();
  fireEvent.press(screen.getByText(`@${fourth}`));
  fireEvent.press(screen.getByText(`@${fifth}`));
  // Each tap clears the timer of the one before, so three taps leave one launch.
  fireEvent.press(screen.getByLabelText(`Profile of ${fourth}`));
  await settle(600);
  expect(launched()).toEqual([expect.objectContaining({ type: 'profile' })]);

  fireEvent.press(screen.getByText(`@${fifth}`));
  screen.unmount();
  // Long enough for the timer of the last tap to run out; with the page closed it opens nothing,
  // and the count stays at one.
  await settle(600);
  expect(launched()).toHaveLength(1);
});
