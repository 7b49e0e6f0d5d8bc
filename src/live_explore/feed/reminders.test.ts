/*
 * Tests what a press on the reminder of a schedule does to the card, to the requests and to the
 * toasts. openFeed builds a store on the simulated servers and returns its actions together with a
 * `status` that reads the card as it is at that moment. The first tests use the simulated network.
 * Those for a slow server replace the subscribe call with one that the test ends itself, so that
 * presses, syncs and a change of user can fall between a request and its answer.
 */
import { startServers } from '../../../simulator/api/adapter';
import { network, traffic } from '../../../simulator/api/network';
import { scheduleDesk } from '../../../simulator/api/schedules';
import { host } from '../../../simulator/host/host';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ScheduleLivestreamService } from '../../schedule/service';
import { LiveExploreService } from '../service';
import { NO_CATEGORY } from '../types';
import { getExploreBaseData } from '../visit';
import { createLiveExploreStore } from './createLiveExploreStore';

/**
 * Spread as the arguments of the reminder actions; the second one is the item's id, by which
 * `status` finds it.
 */
const SONG = ['card-schedules', 'announced-song'] as const;
jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

async function openFeed() {
  const { getState } = createLiveExploreStore(NO_CATEGORY, () => getExploreBaseData(null));
  const feed = getState();
  await feed.fetchLiveExplore();
  feed.markBannerScheduleSeen(4, 0);
  // Empties the shared record of the requests made by the opening, so that a test sees only its
  // own.
  traffic.length = 0;
  const status = () =>
    getState()
      .data.flatMap(({ cardItems = [] }) => cardItems)
      .find(({ itemId }) => itemId === SONG[1])?.itemMeta?.subscriptionMeta?.status;
  return { ...feed, status, press: () => feed.setReminderAction(...SONG) };
}
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

beforeEach(() => {
  startHost('android');
  startServers();
  signIn('asha');
});

test('a press shows at once, and the server hears of the schedule', async () => {
  const feed = await openFeed();
  const isOver = feed.press();
  expect(feed.status()).toBe('SUBSCRIBE_CURRENT');
  await isOver;
  await feed.press();
  expect(feed.status()).toBe('UNSUBSCRIBE_CURRENT');
  // Only setting a reminder names an entityType; `send` leaves it undefined when one is taken
  // back.
  const schedule = { entityId: 'schedule-song', metaData: { scheduleId: 'schedule-song' } };
  expect(traffic.map(({ sent }) => sent)).toEqual([
    { ...schedule, action: 'SUBSCRIBE_CURRENT', entityType: 'LIVESTREAM_SCHEDULE' },
    { ...schedule, action: 'UNSUBSCRIBE_CURRENT' },
  ]);
});

test('what the server refuses is taken back, wherever the card is by then', async () => {
  const feed = await openFeed();
  scheduleDesk.canRemind = false;
  const isOver = feed.press();
  // Asked for while the press is still waiting for its answer, so the refusal may meet the card in
  // another list than the one it was pressed in. The card had no status before, and that is what
  // it has to go back to.
  const isFresh = feed.createExploreListFromExisting(['live-7']);
  await Promise.all([isOver, isFresh]);
  expect(feed.status()).toBeUndefined();
  expect(toasts()).toEqual(['Remind status could not be changed']);
});

test('a reminder whose answer got lost counts', async () => {
  const feed = await openFeed();
  // `send` gives `arrived` a check for whether the schedule has the wanted reminder. With that, a
  // request whose answer never came can still count as taken, and no toast appears.
  network.condition = 'answer lost';
  await feed.press();
  expect(feed.status()).toBe('SUBSCRIBE_CURRENT');
  expect(toasts()).toEqual([]);
});

describe('while the server is slow', () => {
  /** Ends the request that is running. */
  let end: (isTaken: boolean) => Promise<void>;
  const subscribe = jest.spyOn(ScheduleLivestreamService, 'subscribeScheduleEvent');
  const sent = () => subscribe.mock.calls.map(([{ action }]) => action);

  beforeEach(() => {
    // The reset also forgets earlier calls, so `sent` begins empty in each test.
    subscribe.mockReset().mockImplementation(
      () =>
        new Promise((resolve, reject) => {
          // Each request replaces `end`. Requests for one schedule go one at a time, so it belongs
          // to the one that is running.
          end = async (isTaken) => {
            // An error with a response: here the server has spoken, unlike when an answer gets
            // lost.
            const refusal = { isAxiosError: true, response: { status: 409 } };
            if (isTaken) resolve({});
            else reject(refusal);
            await new Promise(process.nextTick);
          };
        }),
    );
  });
  afterAll(() => subscribe.mockRestore());

  test.each([
    ['both are taken', [true, true], 'UNSUBSCRIBE_CURRENT'],
    ['the second is refused', [true, false], 'SUBSCRIBE_CURRENT'],
    ['the first is refused', [false, true], 'UNSUBSCRIBE_CURRENT'],
    ['both are refused', [false, false], undefined],
  ])('two presses follow each other, and %s', async (_, outcomes, expected) => {
    // The second press only changes what is wanted, and its request waits for the end of the
    // first. If the first is taken, SUBSCRIBE_CURRENT becomes the confirmed status, to which a
    // refused second one goes back. If both are refused, the confirmed status is still the
    // undefined one from before the presses.
    const feed = await openFeed();
    feed.press();
    feed.press();
    expect(sent()).toEqual(['SUBSCRIBE_CURRENT']);
    for (const isTaken of outcomes) await end(isTaken);
    expect(sent()).toEqual(['SUBSCRIBE_CURRENT', 'UNSUBSCRIBE_CURRENT']);
    expect(feed.status()).toBe(expected);
    // A refusal of the first request shows no toast, because the viewer wants something else by
    // then.
    expect(toasts()).toHaveLength(outcomes[1] ? 0 : 1);
  });

  test('cards that were asked for before a press do not undo it', async () => {
    const feed = await openFeed();
    const sync = jest.spyOn(LiveExploreService, 'syncLives');
    // Fetched before the press, so it knows nothing of the reminder, and handed out only after the
    // press has been confirmed.
    const answer = await LiveExploreService.syncLives(
      [{ cardItemId: SONG[1], cardType: 'SCHEDULE_BANNER' }],
      {},
    );
    let answerSync = (_: typeof answer) => {};
    sync.mockImplementationOnce(
      () =>
        new Promise((resolve) => {
          answerSync = resolve;
        }),
    );
    const isSynced = feed.syncSeenLives();
    feed.press();
    await end(true);
    answerSync(answer);
    await isSynced;
    expect(feed.status()).toBe('SUBSCRIBE_CURRENT');

    // Taken back on another phone.
    await new Promise((resolve) => setTimeout(resolve, 2));
    // The pause puts the clock past the change, since a change made in the same millisecond as the
    // request would still outweigh its cards. The mocked subscribe call never reached the
    // simulated server, so this sync brings the card without a reminder.
    await feed.syncSeenLives();
    expect(feed.status()).toBeUndefined();
  });

  test('the schedule’s own page has the last word', async () => {
    const feed = await openFeed();
    feed.press();
    // A confirmed status is stored without a wish. When the request of the press ends, tellServer
    // finds nothing wanted and leaves the card alone.
    feed.setReminderActionFromSchedule('UNSUBSCRIBE_CURRENT', ...SONG);
    await end(true);
    expect(feed.status()).toBe('UNSUBSCRIBE_CURRENT');
  });

  test('nothing is sent in the name of the next user', async () => {
    const feed = await openFeed();
    feed.press();
    feed.press();
    signIn('ravi');
    // For the same user, the waiting second press would now be sent. tellServer compares the user
    // from before the request with the present one and stops.
    await end(false);
    expect(sent()).toHaveLength(1);
    expect(toasts()).toEqual([]);
  });
});
