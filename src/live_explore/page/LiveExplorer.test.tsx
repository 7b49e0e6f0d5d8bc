/*
 * Runs the whole explore page against the simulated host and network. Each test opens a screen,
 * lets the host or the viewer act, waits for things to settle, and then reads the cards on the
 * screen, the requests in the traffic or the events that were tracked. The groups cover the ways
 * out of the page and what the host can tell it; the tests between them cover an offline start and
 * the leaderboard hint.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { network, traffic, watchers } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { press, pressBack } from '../../../simulator/host/press';
import type { LiveExploreData } from '../../app/componentData';
import { LiveExploreService } from '../service';

// What a card shows matters elsewhere. A press on one leads to an announced live stream.
jest.mock('../cards/LiveStreamCard', () => ({ LiveStreamCard: MockCard }));
/**
 * Jest lifts the mock above the imports and lets its factory name outer variables only if they
 * begin with "mock", in either case. As a function declaration this one is hoisted, too, so the
 * factory finds it.
 */
function MockCard({ data }: { data: { cardId: string } }) {
  const { useHistory } = require('../../app/router/Router');
  const history = useHistory();
  return (
    <Text onPress={() => history.push('/live-explorer/home/schedule-livestream/schedule-song')}>
      {data.cardId}
    </Text>
  );
}

const PAGE = 'Live explore';
const EXIT = 1193;

// On a new phone the hint at the leaderboard can be closed, too.
const closeIcon = () => screen.getAllByLabelText('Close')[0] as never;
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * The plain ids in the order of the list, so the first entry is the card at the top.
 */
const cards = () => screen.queryAllByText(/^card-live/).map(({ props }) => props.children);
const asked = (path: RegExp) => traffic.filter((exchange) => path.test(exchange.path));
/**
 * Waits after sending, so that the requests and redraws that follow are done before a test looks.
 */
const tell = async (...event: Parameters<typeof host.send>) => {
  act(() => host.send(...event));
  await settle();
};
const visit = (liveExploreData: LiveExploreData) => ({ componentData: { liveExploreData } });

// A watcher left behind would go on noting the requests of the tests after it.
afterEach(() => {
  jest.restoreAllMocks();
  watchers.clear();
});

describe('leaving', () => {
  test.each([
    ['android', 1],
    ['ios', 0],
  ] as const)('the close icon on %s closes once, with %p exit events', async (platform, events) => {
    // useLeaving sends the exit event on Android only, hence 1 and 0. Both presses fall into one
    // act, before anything is drawn again, so the second must be held off by useOneAtATime.
    await openScreen(PAGE, { phone: { platform } });
    const icon = closeIcon();
    act(() => {
      fireEvent.press(icon);
      fireEvent.press(icon);
    });
    await settle();
    expect(closings()).toBe(1);
    expect(trackedEvents(EXIT)).toHaveLength(events);
  });

  test('there is a way out while the categories load', async () => {
    // A promise that never settles keeps the tabs at their loader. The header stands outside of
    // them, so its close icon has to work all the same.
    jest.spyOn(LiveExploreService, 'fetchCategories').mockReturnValue(new Promise(() => {}));
    await openScreen(PAGE, { phone: { platform: 'ios' } });
    fireEvent.press(closeIcon());
    await settle();
    expect(closings()).toBe(1);
  });

  test('the back button belongs to the page that lies over this one', async () => {
    await openScreen(PAGE);
    await press('card-live-1');
    // Whatever the host tells meanwhile draws the page below again.
    await tell('REFRESH_LIVE_EXPLORE', { referrer: 'live_tab', liveSessionId: 'session-2' });
    expect(screen.getByText('A song for the rain')).toBeOnTheScreen();
    await pressBack();
    expect(screen.queryByText('A song for the rain')).toBeNull();
    // The first press on back only took the overlay away: useLeaving doesn't register its handler
    // while the page is covered.
    expect([closings(), trackedEvents(EXIT)]).toEqual([0, []]);

    await pressBack();
    expect(closings()).toBe(1);
    // The visit is read at the moment of leaving, so the event names the session that the host
    // told last and not the one the page was opened with.
    expect(trackedEvents(EXIT)).toMatchObject([{ liveSessionId: 'session-2' }]);
  });

  test('behind its live icon the host keeps the page as it is', async () => {
    await openScreen('Live explore, from the live icon');
    expect(screen.queryByLabelText('Close')).toBeNull();
    await pressBack();
    expect(closings()).toBe(1);
    expect(cards()).toContain('card-live-1');
  });
});

test('a phone that was offline gets the categories with its first refresh', async () => {
  await openScreen(PAGE, { condition: 'offline' });
  network.condition = 'good';
  // With the categories failed, the error screen gets their reload as its retry. Refreshing the
  // list alone would bring the cards but no Music tab.
  await press('Refresh');
  expect(cards()).toContain('card-live-1');
  expect(screen.getByText('Music')).toBeOnTheScreen();
});

test('the hint at the leaderboard waits for a visit on which the viewer can see that', async () => {
  const hint = () => screen.queryByText(/^Check out top leaders/);
  await AsyncStorage.clear();
  // This path opens the page with the scheduled event over it already, so isCovered is true from
  // the start.
  await openScreen('/live-explorer/home/schedule-livestream/schedule-song');
  expect(hint()).toBeNull();
  screen.unmount();
  // The storage isn't cleared again: had the covered visit counted as the one showing, the hint
  // would be missing here.
  await openScreen(PAGE);
  expect(hint()).toBeOnTheScreen();
});

describe('the host', () => {
  const CARDS = /cards\/fetch/;
  const CATEGORIES = /explore\/render/;

  test('a link asks for other categories, and opens the one that the server names', async () => {
    await openScreen(PAGE);
    // Leaves the first tab, so that card-live-1 at the end proves that the tabs began anew.
    await press('Music');
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Music');
    expect(cards()).toContain('card-live-101');
    const fetchCategories = jest.spyOn(LiveExploreService, 'fetchCategories');
    await tell('UPDATE_EXPLORE_LIST_ON_FEED_CLOSE', { extraParam: { topic: 'rain' } });
    expect(fetchCategories).toHaveBeenCalledWith(
      expect.objectContaining({ extraParam: { topic: 'rain' } }),
    );
    expect(cards()).toContain('card-live-1');
  });

  test('two lists that it hands back end in the later one, also under another page', async () => {
    await openScreen(PAGE);
    await press('card-live-1');
    const feed = { referrer: 'live_feed', exploreUniqueId: 'visit-2' };
    // Neither visit is measured and both bring lives, so each one means "rebuild". In one act the
    // second arrives before the first list has settled. Both have a referrer, which is why the
    // categories are asked for only once.
    act(() => {
      host.send('UPDATE_EXPLORE_LIST_ON_FEED_CLOSE', { ...feed, liveStreamList: ['live-51'] });
      host.send('UPDATE_EXPLORE_LIST_ON_FEED_CLOSE', { ...feed, liveStreamList: ['live-52'] });
    });
    await settle();
    await pressBack();
    expect(cards()[0]).toBe('card-live-52');
    expect(asked(CATEGORIES)).toHaveLength(1);
  });

  test('only the category in view follows it', async () => {
    await openScreen(PAGE);
    await press('Music');
    // The first tab was visited and stays mounted, so it hears the event as well. Just one more
    // request shows that it ignored it.
    const before = asked(CARDS).length;
    await tell('UPDATE_EXPLORE_LIST_ON_FEED_CLOSE', {
      referrer: 'live_feed',
      liveStreamList: ['live-151'],
    });
    expect(cards()[0]).toBe('card-live-151');
    expect(asked(CARDS)).toHaveLength(before + 1);
  });

  test('the refresh that it asks for belongs to the visit that it names', async () => {
    await openScreen(PAGE, visit({ liveSessionId: 'session-1', networkType: 'wifi' }));
    const sessions: (string | undefined)[] = [];
    // Notes the header as the request goes out. It would still say session-1 if the refresh began
    // before the visit was updated.
    watchers.add(({ path }, { headers }) => {
      if (CARDS.test(path)) sessions.push(headers['x-live-session-id']);
    });
    await tell('REFRESH_LIVE_EXPLORE', { exploreUniqueId: 'visit-2', liveSessionId: 'session-2' });
    expect(sessions).toEqual(['session-2']);
    // The host didn't send networkType again; it survives because withNews merges the news into
    // the old data.
    expect(trackedEvents(1188).at(-1)).toMatchObject({
      exploreUniqueId: 'visit-2',
      liveSessionId: 'session-2',
      networkType: 'wifi',
    });
  });

  test('an iPhone that opened another screen first is heard on the source for this page', async () => {
    await openScreen('Wallet', { phone: { platform: 'ios' } });
    const addListener = jest.fn();
    // Put in place after the wallet has opened, so it counts only the listeners that the explore
    // page adds. Categories not yet visited draw nothing and add none.
    host.modules.ReactNativeEventEmitter2 = { addListener, removeListeners() {} };
    await tell('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/live-explorer/home' });
    // The tabs and the page in view.
    expect(addListener).toHaveBeenCalledTimes(2);
  });
});
