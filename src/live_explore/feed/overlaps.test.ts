/*
 * Drives a feed store through requests whose answers the test holds back and releases in an order
 * of its choice. Each mocked call puts a function into `answers`; calling that function ends the
 * request with cards or an error and lets the store take in the result. openList takes the opening
 * request out of the queue, so in the tests that use it index 0 is the first request after the
 * opening. What counts is the order of the cards, the loading state and whether an error was
 * reported.
 */
import { signIn } from '../../../simulator/host/signIn';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { LiveExploreService } from '../service';
import { type ExploreCard, NO_CATEGORY } from '../types';
import { getExploreBaseData } from '../visit';
import { createLiveExploreStore } from './createLiveExploreStore';

// Answers come in any order, some of them for a list that is gone.

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

/** Ends a request with a card for each letter; capitals are of live streams that have ended. */
type End = (cards: string | Error) => Promise<void>;
/** In the order in which they were asked for. */
let answers: End[];

/**
 * The case of the letter sets the status but not the id: 'B' is the news that card b has ended.
 * Capitals sort before 'a', which is why the comparison finds them.
 */
const card = (letter: string): ExploreCard => ({
  cardId: letter.toLowerCase(),
  cardType: 'LIVESTREAM_CARD',
  cardStatus: letter < 'a' ? 'ENDED' : 'ACTIVE',
  cardItems: [{ itemId: `item-${letter}` }],
});

/**
 * Feeds and syncs share this one queue, so an index in `answers` counts requests of both kinds.
 */
const heldAnswer = () =>
  new Promise<{ data: { cards: ExploreCard[] } }>((resolve, reject) => {
    answers.push(async (cards) => {
      if (cards instanceof Error) reject(cards);
      else resolve({ data: { cards: [...cards].map(card) } });
      // Gives the store's promise callbacks their turn, so that a test can look at the state as
      // soon as its awaited call returns.
      await new Promise(process.nextTick);
    });
  });
jest.spyOn(LiveExploreService, 'fetchLiveExplore').mockImplementation(heldAnswer);
jest.spyOn(LiveExploreService, 'syncLives').mockImplementation(heldAnswer);

async function openList(cards: string) {
  const { getState } = createLiveExploreStore(NO_CATEGORY, () => getExploreBaseData(null));
  const feed = getState();
  feed.fetchLiveExplore();
  await answers.shift()?.(cards);
  // Reads the state anew on each call, because `feed` was taken before the first answer came.
  // Loading hides refreshing, and refreshing hides an error.
  const shown = () => {
    const { data, loading, isRefreshing, error } = getState();
    const state = (loading && 'loading') || (isRefreshing && 'refreshing') || (error && 'error');
    return [data.map(({ cardId }) => cardId).join(''), state || 'ready'];
  };
  return { ...feed, shown };
}

beforeEach(() => {
  signIn('asha');
  answers = [];
  report.mockClear();
});

test('a page that comes too late for the old list is not missing in the new one', async () => {
  const feed = await openList('ab');
  feed.fetchMoreLiveExplore();
  feed.refreshLiveExplore();
  const [page, refresh] = answers as [End, End];
  await page('cd');
  expect(feed.shown()).toEqual(['ab', 'refreshing']);
  // The server counts its pages: one that is asked for now would be the new list's, and get lost.
  feed.fetchMoreLiveExplore();
  expect(answers).toHaveLength(2);
  await refresh('ab');

  feed.fetchMoreLiveExplore();
  // b is in the list already and the second d repeats the first, so 'ab' and 'bcdd' make 'abcd'.
  await answers[2]?.('bcdd');
  expect(feed.shown()).toEqual(['abcd', 'ready']);
});

test('a page that never came does not hold up the new list', async () => {
  const feed = await openList('ab');
  feed.fetchMoreLiveExplore();
  feed.refreshLiveExplore();
  const [oldPage, refresh] = answers as [End, End];
  await refresh('ab');
  feed.fetchMoreLiveExplore();
  // The old page fails while the new list's own page is still running. If that failure ended the
  // loading of the new page, the next call would send a fourth request.
  await oldPage(new Error('timeout'));
  feed.fetchMoreLiveExplore();
  expect(answers).toHaveLength(3);
  await answers[2]?.('c');
  expect(feed.shown()).toEqual(['abc', 'ready']);
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['before it', [0, 1, 2], ['loading', 'loading', 'ready']],
  ['after it', [2, 1, 0], ['ready', 'ready', 'ready']],
])('the newest list stays, with older ones that end %s', async (_, order, states) => {
  const feed = await openList('a');
  feed.refreshLiveExplore();
  feed.createExploreListFromExisting(['item-b']);
  feed.refreshLiveExplore();
  const outcomes = ['b', new Error('failed'), 'c'];
  const seen: unknown[] = [];
  // Requests 0, 1 and 2 are the refresh, the list made from an existing item and the second
  // refresh. Only the last one, 'c', may fill the list. When it is answered last, the state stays
  // at loading until then; when it is answered first, the two older ones change nothing.
  for (const index of order) {
    await answers[index]?.(outcomes[index] as string);
    seen.push(feed.shown()[1]);
  }
  expect(seen).toEqual(states);
  expect(feed.shown()[0]).toBe('c');
  expect(report).not.toHaveBeenCalled();
});

test('a live stream that has ended comes back with a new list only', async () => {
  const feed = await openList('abc');
  feed.syncSeenLives();
  // The sync says that a is on, that b has ended and that x is on. b leaves, and x stays out
  // because the list doesn't hold it. The page 'bd' then adds only d, although it calls b active.
  await answers[0]?.('aBx');
  feed.fetchMoreLiveExplore();
  await answers[1]?.('bd');
  expect(feed.shown()[0]).toBe('acd');

  feed.syncSeenLives();
  feed.refreshLiveExplore();
  // The refresh is answered before the sync that was sent ahead of it, so that sync's news of a
  // has to be ignored. b may come back now, since its end was noted for the old list.
  await answers[3]?.('ac');
  // This one was asked for the old list.
  await answers[2]?.('A');
  feed.fetchMoreLiveExplore();
  await answers[4]?.('b');
  expect(feed.shown()[0]).toBe('acb');
});

test('the next user of the phone gets none of the cards that the last one asked for', async () => {
  const feed = await openList('a');
  feed.refreshLiveExplore();
  signIn('ravi');
  await answers[0]?.('b');
  expect(feed.shown()[0]).toBe('a');
});

test('a fresh list draws again only what is new', async () => {
  const { getState } = createLiveExploreStore(NO_CATEGORY, () => getExploreBaseData(null));
  getState().fetchLiveExplore();
  await answers[0]?.('ab');
  const [a] = getState().data;
  getState().refreshLiveExplore();
  await answers[1]?.('ca');
  // a moves from the first place to the second, but it must still be the same object.
  expect(getState().data[1]).toBe(a);
});
