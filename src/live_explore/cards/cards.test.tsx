/*
 * Opens the whole page with chosen cards and taps on them, to check what reaches the host app. The
 * feed's answer is mocked, while the simulated host records each call, which host.argsOf reads
 * back. Cards are built by small helpers, `open` shows them and gives carousels a size, and
 * `press` taps by visible text. Tests that need a slow server hold its answer back with
 * `answerLater` and act in between.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { host } from '../../../simulator/host/host';
import { leaveFeed } from '../../../simulator/host/liveFeed';
import {
  openScreen,
  type ScreenChanges,
  settle,
  trackedEvents,
} from '../../../simulator/host/openScreen';
import type { LiveFeed } from '../../../simulator/host/SimulatedHost';
import { EventModule } from '../../app/analytics/EventModule';
import { ScheduleLivestreamService } from '../../schedule/service';
import { LiveExploreService } from '../service';
import type { BannerMeta, ExploreCard } from '../types';
import { StoryCarousel } from './StoryCarousel';

const live = (number: number): ExploreCard => ({
  cardId: `card-${number}`,
  cardType: 'LIVESTREAM_CARD',
  cardItems: [
    {
      itemId: `live-${number}`,
      hostMeta: { handle: `host-${number}` },
      itemMeta: { livestreamMeta: { deepLink: `link-${number}`, livestreamType: 'LIVE' } },
    },
  ],
});
const schedule: ExploreCard = {
  cardId: 'card-schedule',
  cardType: 'SCHEDULE_BANNER',
  cardItems: [
    {
      itemId: 'announced',
      hostMeta: { handle: 'ravi' },
      itemMeta: { scheduleMeta: { scheduleId: 'schedule-song' } },
    },
  ],
};
const banner = (bannerMeta: BannerMeta): ExploreCard => ({
  cardId: 'card-banner',
  cardType: 'STATIC_BANNER',
  cardItems: [{ itemId: 'banner', itemMeta: { bannerMeta } }],
});

type LiveStates = Awaited<ReturnType<typeof ScheduleLivestreamService.scheduleCurrentStatusPing>>;

/** The page with these cards, all of them on the screen. */
async function open(cards: ExploreCard[], changes?: ScreenChanges) {
  // The spy must stand before the screen opens, which is when the cards are fetched.
  jest.spyOn(LiveExploreService, 'fetchLiveExplore').mockResolvedValue({ data: { cards } });
  await openScreen('Live explore', changes);
  const layout = { width: 168, height: 254 };
  // Carousels draw no story before they know their size, and no layout happens by itself in a
  // test.
  for (const { children } of screen.UNSAFE_queryAllByType(StoryCarousel)) {
    fireEvent(children[0] as never, 'layout', { nativeEvent: { layout } });
  }
  // The platform's lists take their time to draw.
  await settle(100);
}

/** Taps so quick that nothing is drawn between them. */
const press = async (...texts: string[]) => {
  // All texts are looked up before the first press. A press could change the screen, and a later
  // lookup would then miss its element.
  const found = texts.map((text) => screen.getByText(text));
  act(() => {
    for (const element of found) fireEvent.press(element);
  });
  await settle();
};
/**
 * The host gets one JSON string for each hand-over; a test that expects a list of one also proves
 * that there was no second.
 */
const handedOver = () =>
  host.argsOf('LiveStream.navigateToLiveFeed').map(([json]) => JSON.parse(json as string));

// Gives the services their real methods back, so that no mocked answer leaks into the next test.
afterEach(() => jest.restoreAllMocks());

test('two quick taps open one live, with its neighbours, whichever cards they hit', async () => {
  const trackEvent = jest.spyOn(EventModule, 'trackEventV2');
  const visit = {
    liveSessionId: 'session-1',
    live_feed_sync: { total_lives_cnt: '2', prev_lives_cnt: '1' },
  };
  // The banner between the second and third stream must not show up among the neighbours that are
  // handed over.
  await open([live(1), live(2), banner({}), live(3), live(4)], {
    componentData: { liveExploreData: visit as object },
  });
  // Opening the page tracks events of its own; what is counted below should come from the taps.
  trackEvent.mockClear();
  await press('@host-2', '@host-2', '@host-3');
  // Three presses, one hand-over. live-2 stands at activeIndex 1 with one stream before it, as
  // prev_lives_cnt asks, and live-4 is left out.
  expect(handedOver()).toEqual([
    {
      liveStreamLink: 'link-2',
      referrer: 'Live explore page',
      currentScreen: 'Live explore page',
      liveStreamList: [1, 2, 3].map((number) => ({ itemId: `live-${number}`, itemType: 'LIVE' })),
      extraParam: { liveCategory: 'For you', liveCategoryFeedType: 'TOPIC' },
      activeIndex: 1,
      liveSessionId: 'session-1',
      liveSessionTimeSpent: 0,
    },
  ]);
  // The outer list must match in length too, so the two ignored taps may not be tracked either.
  expect(trackEvent.mock.calls).toMatchObject([
    [{ eventId: 1190, cardPosition: 'P1', cardItemId: 'live-2', categoryName: 'For you' }],
  ]);
});

test('a host that answers is handed the link alone, and tells when the viewer is back', async () => {
  await open([live(1)], { phone: { feed: 'one' } });
  await press('@host-1');
  expect(host.argsOf('LiveStream.navigateToLiveStream')).toEqual([
    ['link-1', 'Live explore page', 'Live explore page', true],
  ]);
  expect(trackedEvents(1188).filter(({ type }) => type === 'Opened')).toHaveLength(1);
  // Ends the visit to the stream from the host's side. The page then reports itself opened again,
  // with a new explore id and the session it came back from.
  leaveFeed(host, host.view.page as LiveFeed);
  await settle();
  expect(trackedEvents(1188).at(-1)).toMatchObject({
    type: 'Opened',
    referrer: 'live_feed',
    exploreUniqueId: 'simulated-explore-2',
    liveSessionId: 'session-1',
  });
});

describe('a scheduled live', () => {
  const PAGE = 'A song for the rain';

  test('opens its page once, and its card shows the reminder that is set there', async () => {
    await open([schedule]);
    // Not mocked, just watched: the simulated servers still answer, and the stream's page opens.
    const ping = jest.spyOn(ScheduleLivestreamService, 'scheduleCurrentStatusPing');
    await press('@ravi', '@ravi');
    expect(ping).toHaveBeenCalledTimes(1);
    expect(screen.getByText(PAGE)).toBeOnTheScreen();
    // Sets the reminder on the schedule's own page. The card has to learn of it through the status
    // callback, as it isn't fetched anew by the tap.
    await press('Reminder');
    fireEvent.press(screen.getByLabelText('Back'));
    await settle();
    expect(screen.queryByText(PAGE)).toBeNull();
    expect(screen.getByText('Reminder Set')).toBeOnTheScreen();
  });

  test('a second quick tap leaves its reminder on', async () => {
    await open([schedule]);
    await press('Remind Me');
    // Finding this text proves that the first tap has already changed the button; the second must
    // not undo it.
    await press('Reminder Set');
    expect(screen.getByText('Reminder Set')).toBeOnTheScreen();
  });

  /** What the servers say of it, when the test wants. */
  function answerLater() {
    // A promise runs its function at once, so resolve is set before `answer` can be called.
    let resolve: (states: LiveStates) => void;
    const ping = jest.spyOn(ScheduleLivestreamService, 'scheduleCurrentStatusPing');
    ping.mockReturnValue(
      new Promise((settled) => {
        resolve = settled;
      }),
    );
    return {
      ping,
      async answer(status: 'ACTIVE' | 'SCHEDULED') {
        resolve({ data: [{ livestreamInfo: { status, livestreamLink: 'late-link' } }] });
        await settle();
      },
    };
  }

  test('takes no second tap while it is asked after', async () => {
    await open([schedule]);
    const { ping, answer } = answerLater();
    await press('@ravi');
    // Now the second tap comes 350 ms later and not in the same moment, with the question still
    // unanswered. So it's the wait for the answer that has to keep it off.
    await settle(350);
    await press('@ravi');
    expect(ping).toHaveBeenCalledTimes(1);
    await answer('ACTIVE');
    // No other live stream is on the page, hence the empty list of neighbours.
    expect(handedOver()).toMatchObject([{ liveStreamLink: 'late-link', liveStreamList: [] }]);
  });

  test.each([
    ['another live', () => press('@host-1')],
    ['another category', () => press('Music')],
    ['the host app', async () => fireEvent.press(screen.getAllByLabelText('Close')[0] as never)],
  ])('opens nothing once the viewer has gone on to %s', async (_, goOn) => {
    await open([schedule, live(1)]);
    const { answer } = answerLater();
    await press('@ravi');
    // Gives the schedule's tap time to pass, so that going on counts as a tap of its own.
    await settle(350);
    await goOn();
    await answer('ACTIVE');
    // The list needn't be empty: going on to another live hands over link-1. Just the late link
    // may not be among them.
    expect(handedOver()).not.toContainEqual(
      expect.objectContaining({ liveStreamLink: 'late-link' }),
    );
  });
});

test('a carousel out of sight counts no story as seen', async () => {
  await open([schedule]);
  const carousel = () => screen.UNSAFE_getByType(StoryCarousel).props;
  expect(carousel().isPlaying).toBe(false);
  const viewableItems = [{ item: schedule, index: 0, key: schedule.cardId, isViewable: true }];
  // The carousel draws a FlatList too. The grid is the outer one and so is found first.
  const [grid] = screen.UNSAFE_getAllByType(FlatList);
  // Reports the card as viewable by hand, in place of the platform's list.
  act(() => grid?.props.onViewableItemsChanged({ viewableItems, changed: [] }));
  await settle();
  expect(carousel().isPlaying).toBe(true);
});

describe('a banner', () => {
  async function tap(bannerMeta: BannerMeta) {
    await open([banner(bannerMeta)]);
    fireEvent.press(screen.getByTestId('cardImg'));
    await settle();
  }

  // Each action gets both an id and a url, so the expected launch shows which of the two it uses.
  const page = { actionId: 'g1', actionUrl: 'https://zubi.example' };
  // An action that isn't known launches nothing. `__proto__` is among them because a plain object
  // answers to that key although nobody has put it there.
  test.each([
    ['PROFILE_OPEN', { type: 'profile', userId: page.actionId }],
    ['CUSTOM_CHROME_TAB', { type: 'launch_custom_chrome_tabs', webUrl: page.actionUrl }],
    ['GAME_OPEN', undefined],
    ['__proto__', undefined],
  ])('%s', async (action, expected) => {
    await tap({ action, ...page });
    const launched = host.argsOf('Launcher.launch').map(([json]) => JSON.parse(json as string));
    expect(launched).toEqual(expected ? [{ ...expected, referrer: 'Live explore page' }] : []);
  });

  test('names a schedule by any id, and no other screen', async () => {
    // Characters with a meaning in paths and queries must reach getSchedule unchanged, as part of
    // the id.
    const scheduleId = '../../wallet?a=/#';
    const ping = jest.spyOn(ScheduleLivestreamService, 'scheduleCurrentStatusPing');
    // No state for the schedule means no stream to join, so its own page is opened and asks for
    // the details.
    ping.mockResolvedValue({ data: [] });
    const getSchedule = jest.spyOn(ScheduleLivestreamService, 'getSchedule');
    await tap({ action: 'SCHEDULE_LANDING_PAGE', actionId: scheduleId });
    expect(getSchedule).toHaveBeenCalledWith({ scheduleId });
  });
});
