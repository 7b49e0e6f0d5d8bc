/*
 * Drives the tutorials page through presses, list events and messages from the host, then checks
 * the tiles, the launches and what the server was told. serve replaces the page request with
 * prepared answers, while status reports still go through the simulated network, where traffic
 * records them. Tests first queue their pages, then open the screen, because opening it already
 * asks for the first page.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { HostVideo, VideoStateProps } from '../../ui/hostViews/hostVideo';
import { CreatorTutorialService } from './service';
import type { TutorialsPage, WatchStatus } from './types';

// Claims that each native view manager exists, whatever its name, and gives it no commands.
jest.mock('react-native/Libraries/ReactNative/UIManager', () => ({
  __esModule: true,
  default: {
    hasViewManagerConfig: () => true,
    getViewManagerConfig: () => ({ Commands: {} }),
  },
}));

// Puts the real fetchCreatorTutorial back, so that no test inherits the spy of the one before.
afterEach(() => jest.restoreAllMocks());

const tutorial = (title: string, status: WatchStatus = 'NEW') => ({
  id: `id-of-${title}`,
  status,
  resourceMeta: { title, url: `https://videos.example/${title}`, thumbUrl: 'thumb', length: 75 },
});

/** The server gives these pages, one for each time that it is asked. */
function serve(...pages: TutorialsPage[]) {
  // Each page answers one request, in the order given, so a test has to queue as many as it will
  // cause.
  const fetchPage = jest.spyOn(CreatorTutorialService, 'fetchCreatorTutorial');
  for (const page of pages) fetchPage.mockResolvedValueOnce(page);
  return fetchPage;
}

/**
 * A tile is told from other buttons by the colon in its length label. The titles used here must
 * therefore do without tiles being confused with them.
 */
const tiles = () => screen.getAllByRole('button').filter((tile) => within(tile).queryByText(/:/));
/**
 * The cast hides that a title which isn't shown gives undefined.
 */
const tile = (title: string) =>
  tiles().find((one) => within(one).queryByText(title)) as ReturnType<typeof tiles>[0];
const isWatched = (title: string) => within(tile(title)).queryByText('Replay') !== null;

async function press(title: string) {
  // Twice, as quick thumbs do.
  const pressed = tile(title);
  // Both presses hit the same element before anything is drawn again, so the second must be
  // dropped by the player's own lock and not by a changed tile.
  act(() => {
    fireEvent.press(pressed);
    fireEvent.press(pressed);
  });
  await settle(350);
}

/** What the server was told of the videos, in order. */
const reports = () =>
  traffic
    .filter(({ method }) => method === 'PUT')
    .map(({ path, sent }) => [path.split('/').at(-2), (sent as { status: string }).status]);

/**
 * The host receives each launch request as JSON text, so it is parsed before comparing.
 */
const launches = () =>
  host.argsOf('Launcher.launch').map(([request]) => JSON.parse(request as string));

async function hostReportsEnd(index: number) {
  // The host names whichever root view it likes.
  act(() => host.send('LIVE_VIDEO_PLAYER_WATCH_COMPLETED', { index }, 99));
  await settle();
}

// A report goes out just for a step forward: NEW becomes STARTED, while a started or completed
// video stays as it is. Light is second in the list, hence index 1.
test.each<[WatchStatus, string[][]]>([
  ['NEW', [['id-of-Light', 'STARTED']]],
  ['STARTED', []],
  ['COMPLETED', []],
])('a tutorial that is %s opens in the host’s player', async (status, expected) => {
  serve({ resources: [tutorial('Gifts'), tutorial('Light', status)], offset: -1 });
  await openScreen('Creator tutorials');
  await press('Light');

  expect(launches()).toEqual([
    {
      action: 'open_activity',
      type: 'live_video_player',
      referrer: 'Creator Tutorial Page',
      playerData: {
        title: 'Light',
        url: 'https://videos.example/Light',
        thumbUrl: 'thumb',
        id: 'id-of-Light',
        index: 1,
      },
    },
  ]);
  expect(reports()).toEqual(expected);
  expect(trackedEvents(1291)).toMatchObject([
    { action: 'Tutorial Page Opened', referrerComponent: 'Pre go live page' },
    { action: 'Video Started', videoId: 'id-of-Light', videoName: 'Light', duration: 75 },
  ]);
});

// Gifts is launched at index 0, and after the refresh Newest stands there. The id kept at launch
// decides, so Gifts is marked. The repeated message changes nothing, as Gifts is already
// COMPLETED.
test('the video that was launched counts as watched, whatever has taken its place', async () => {
  const [gifts, light] = [tutorial('Gifts'), tutorial('Light')];
  serve(
    { resources: [gifts, light], offset: -1 },
    { resources: [tutorial('Newest'), gifts, light], offset: -1 },
  );
  await openScreen('Creator tutorials');
  await press('Gifts');
  await act(async () => fireEvent(tile('Gifts'), 'refresh'));
  await hostReportsEnd(0);
  await hostReportsEnd(0);
  expect(['Newest', 'Gifts', 'Light'].filter(isWatched)).toEqual(['Gifts']);

  // Nobody has launched that one.
  await hostReportsEnd(2);
  expect(reports()).toEqual([
    ['id-of-Gifts', 'STARTED'],
    ['id-of-Gifts', 'COMPLETED'],
  ]);
});

// Light comes in both pages with different statuses. The copy already shown wins, so four entries
// make three tiles and Light stays unwatched.
test('a tutorial that slid into the next page stands there once', async () => {
  const fetchPage = serve(
    { resources: [tutorial('Gifts'), tutorial('Light')], offset: 2 },
    { resources: [tutorial('Light', 'COMPLETED'), tutorial('Music')], offset: -1 },
  );
  await openScreen('Creator tutorials');
  await act(async () => fireEvent(tile('Gifts'), 'endReached'));
  expect(fetchPage.mock.calls).toEqual([[{ offset: 0 }], [{ offset: 2 }]]);
  expect(tiles()).toHaveLength(3);
  expect(isWatched('Light')).toBe(false);
});

// Here the video plays in a HostVideo over the page, and nothing is sent to the launcher.
test('an iPhone plays it over the page, and offers it again after its end', async () => {
  serve({ resources: [tutorial('Gifts'), tutorial('Light')], offset: -1 });
  await openScreen('Creator tutorials, iPhone');
  await press('Gifts');
  const video = screen.UNSAFE_getByType(HostVideo);
  expect(video.props).toMatchObject({ url: 'https://videos.example/Gifts', repeatVideo: false });

  // Nobody is told that the server doesn't hear of it.
  network.condition = 'offline';
  // The playing state causes no report of its own: STARTED was sent at the press, and complete
  // adds the second one.
  for (const state of [VideoStateProps.playing, VideoStateProps.complete]) {
    fireEvent(video, 'stateChange', { nativeEvent: { state } });
  }
  await settle();
  expect(reports()).toEqual([
    ['id-of-Gifts', 'STARTED'],
    ['id-of-Gifts', 'COMPLETED'],
  ]);
  expect(host.argsOf('Toast.show')).toEqual([]);

  // The end of the video leaves the player open until it is closed by hand.
  expect(screen.UNSAFE_queryByType(HostVideo)).not.toBeNull();
  fireEvent.press(screen.getAllByLabelText('Close').at(-1) as typeof video);
  expect(screen.UNSAFE_queryByType(HostVideo)).toBeNull();
  // The tile was marked before the request went out, so the failure doesn't undo it.
  expect(isWatched('Gifts')).toBe(true);
  expect(launches()).toEqual([]);
});

test('without tutorials the page says so, and asks again', async () => {
  await openScreen('Creator tutorials, none');
  expect(screen.getByText('No Tutorials to show at the moment')).toBeOnTheScreen();
  // Queued after the empty page was shown, so this answer goes to the request that Refresh makes.
  serve({ resources: [tutorial('Gifts')], offset: -1 });
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(tiles()).toHaveLength(1);
});

test('a visitor is told why there is nothing to see', async () => {
  await openScreen('Creator tutorials', { phone: { user: 'nobody' } });
  expect(screen.getByText('Log in to see the tutorials')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
});
