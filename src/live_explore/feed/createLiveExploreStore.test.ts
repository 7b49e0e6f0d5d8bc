/*
 * Drives the feed's store against simulated servers and a simulated host, without drawing
 * anything. One long test follows a whole visit, where each step builds on the cards and seen
 * items that the former left behind. A table then lets each loading action fail after a good first
 * load and checks that the old cards survive.
 */
import { startServers } from '../../../simulator/api/adapter';
import { exploreDesk } from '../../../simulator/api/explore';
import { network, traffic } from '../../../simulator/api/network';
import { trackedEvents } from '../../../simulator/host/openScreen';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { EventModule } from '../../app/analytics/EventModule';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { type ExploreCard, NO_CATEGORY } from '../types';
import { getExploreBaseData } from '../visit';
import { createLiveExploreStore } from './createLiveExploreStore';

const liveExploreData = { exploreUniqueId: 'visit-1', liveSessionId: 'session-1' };
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
/**
 * Card views go through trackEventV2 and are caught here; openings and refreshes take another
 * method and are read with trackedEvents.
 */
const viewed = jest.spyOn(EventModule, 'trackEventV2').mockImplementation();

/** The places and items that were counted as seen since the last look. */
function newViews() {
  const views = viewed.mock.calls.map(([event]) => `${event.cardPosition} ${event.cardItemId}`);
  // Clearing after each look makes the next one return just what was counted since.
  viewed.mockClear();
  return views;
}

function openFeed() {
  const store = createLiveExploreStore(NO_CATEGORY, () => getExploreBaseData({ liveExploreData }));
  // The spread copies the state once: its actions keep working, but its data and flags stay as
  // they were at the start. Present values have to come from now().
  return { ...store.getState(), now: store.getState };
}

beforeEach(() => {
  startHost('android');
  startServers();
  signIn('asha');
  report.mockClear();
  viewed.mockClear();
});

/**
 * A new list counts the first item of places 0 to 5 by itself. Place 3 is a banner with several
 * items, of which the first is counted.
 */
const FIRST_SIX = [
  'P0 live-0',
  'P1 live-1',
  'P2 live-2',
  'P3 banner-gifters',
  'P4 announced-song',
  'P5 live-5',
];

test('a visit: the first cards, the next page, the news of them, and a fresh list', async () => {
  const feed = openFeed();
  feed.setUserLangInStore('Hindi');
  await feed.fetchLiveExplore();
  expect(feed.now()).toMatchObject({ loading: false, error: false });
  expect(newViews()).toEqual(FIRST_SIX);
  expect(traffic[0]).toMatchObject({
    query: { firstFetch: 'true', limit: '20', userLang: 'Hindi' },
    sent: { seenCards: { cards: [] } },
  });

  // Kept from before the next page, to measure its growth now and to see the refreshed list shrink
  // back to it later.
  const { length } = feed.now().data;
  await feed.fetchMoreLiveExplore();
  expect(feed.now().data).toHaveLength(length + 20);
  expect(newViews()).toEqual([20, 21, 22].map((place) => `P${place} live-${place}`));
  // Places 0 and 21 were counted already and 99 has no card, so this adds nothing. Of the two
  // calls for the banner below, the second one brings a new item.
  feed.markLiveStreamsSeen([0, 21, 99]);
  feed.markBannerScheduleSeen(3, 0);
  feed.markBannerScheduleSeen(3, 1);
  expect(newViews()).toEqual(['P3 banner-welcome']);

  exploreDesk.hasEnded = true;
  await feed.syncSeenLives();
  const watching = ({ cardItems }: ExploreCard) => cardItems?.[0]?.itemMeta?.topRightElements;
  // Card-live-1 has ended and left the list, so card-live-2 moves up to the second place.
  expect(feed.now().data.slice(0, 2)).toMatchObject([
    { cardId: 'card-live-0' },
    { cardId: 'card-live-2' },
  ]);
  expect(watching(feed.now().data[0] as ExploreCard)).toMatchObject([{ value: 1000 }]);

  await feed.refreshLiveExplore();
  expect(feed.now()).toMatchObject({ data: { length }, isRefreshing: false });
  // The same six count again, because a new list forgets what was seen in the old one.
  expect(newViews()).toEqual(FIRST_SIX);
  // The refresh sends event 1189 instead, so the first load remains the only source of these two.
  expect(trackedEvents(1188).map(({ type }) => type)).toEqual(['Opened', 'Rendered']);
  expect(trackedEvents(1189)).toMatchObject([{ firstCardId: 'live-0', ...liveExploreData }]);

  await feed.createExploreListFromExisting(['live-50']);
  expect(feed.now().data[0]?.cardId).toBe('card-live-50');
  expect(newViews()[0]).toBe('P0 live-50');
});

// The last column is the expected error flag. Actions that begin a list raise it when they fail; a
// failed page or sync leaves it down.
test.each([
  ['fetchLiveExplore', 'Live Explore Fetch failure', true],
  ['refreshLiveExplore', 'Refresh Live Explore Seen Failure', true],
  ['createExploreListFromExisting', 'Error in createExploreListFromExisting', true],
  ['fetchMoreLiveExplore', 'Fetch More Live Explore Failure', false],
  ['syncSeenLives', 'Sync Live Explore Api Failure', false],
] as const)('%s fails, and the cards stay', async (action, message, error) => {
  const feed = openFeed();
  // Must succeed first: it fills the cards that have to stay, and the seen items without which
  // syncSeenLives would return before asking the server.
  await feed.fetchLiveExplore();
  const { data } = feed.now();
  network.condition = 'failing';
  // The ids matter to createExploreListFromExisting; the other actions take no argument and ignore
  // them.
  await feed[action](['live-1']);
  expect(report.mock.calls).toEqual([[message, expect.anything()]]);
  const isRunning = { loading: false, isRefreshing: false, fetchMoreLoading: false };
  expect(feed.now()).toMatchObject({ ...isRunning, error });
  // Compares by identity, so even an equal copy of the list would fail.
  expect(feed.now().data).toBe(data);
});
