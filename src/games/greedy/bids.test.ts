import { AxiosError, type AxiosResponse, type CancelToken } from 'axios';
import { host } from '../../../simulator/host/host';
import { toBids } from './amounts';
import { showHeldBids, withdrawBids } from './bids';
import { GamesService } from './service';
import type { GameState } from './state';
import { createGreedyGameStore } from './store';
import type { Bid } from './types';

const LOST = new AxiosError('Network Error');
const REFUSED = new AxiosError('Conflict', 'ERR', undefined, null, {
  status: 409,
  data: { message: 'It is too late' },
} as AxiosResponse);

/** What the server holds, and how its answers end. */
let held: Bid[];
let answers: { resolve: () => void; reject: (error: Error) => void }[];

/** As the API client does it: a cancelled request fails, whatever the server makes of it. */
const answer = (cancelToken?: CancelToken) =>
  new Promise<void>((resolve, reject) => {
    answers.push({ resolve, reject });
    cancelToken?.promise.then(reject);
  });

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  host.start({ platform: 'android' });
  held = [];
  answers = [];
  jest.spyOn(GamesService, 'placeBid').mockImplementation((_, token) => answer(token));
  jest.spyOn(GamesService, 'cancelBid').mockImplementation(() => answer());
  jest.spyOn(GamesService, 'fetchGame').mockImplementation(async () => ({ ...game, bids: held }));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const game = {
  gameId: 'game-1',
  phaseStatus: 'BIDDING_PHASE',
  phases: { waitingPhaseEndTimestamp: Number.MAX_SAFE_INTEGER },
  serverTimeOffset: 0,
} as GameState;
const bidOn = (itemId: string, bidAmount = 10) => ({ itemId, bidAmount });

/** The player has bid on these, and the server knows it. */
function open(...bids: Bid[]) {
  held = bids;
  const store = createGreedyGameStore();
  store.setState({ gameState: game });
  store.getState().setBids(bids, 'game-1');
  return {
    store,
    bid: (itemId: string, amount: number) => store.getState().setBiddingAmount(itemId, amount),
    shown: () => store.getState().biddingAmounts.biddings,
  };
}
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

test('a bid of the last moment leaves, with all others', () => {
  const { store, bid } = open(bidOn('taco', 50));
  bid('pizza', 10);
  store.setState({ gameState: { ...game, phaseStatus: 'WAITING_PHASE' } });
  const bids = [bidOn('taco', 50), bidOn('pizza')];
  expect(GamesService.placeBid).toHaveBeenCalledWith({ gameId: 'game-1', bids }, expect.anything());
});

test('the bids of a tap whose answer nobody waited for may stand', async () => {
  const { bid, shown } = open();
  bid('pizza', 10);
  held = [bidOn('pizza')];
  bid('pizza', 20);
  answers[1]?.reject(REFUSED);
  await settle();
  expect(shown()).toEqual({ pizza: 10 });
});

test('a server that can’t be reached is asked until it tells', async () => {
  const { bid, shown } = open();
  const offline = jest.spyOn(GamesService, 'fetchGame').mockRejectedValue(LOST);
  bid('pizza', 10);
  held = [bidOn('pizza')];
  answers[0]?.reject(LOST);
  await jest.advanceTimersByTimeAsync(2000);
  expect(shown()).toEqual({});
  offline.mockResolvedValue({ ...game, bids: held });
  await jest.advanceTimersByTimeAsync(2000);
  expect(shown()).toEqual({ pizza: 10 });
  expect(toasts()).toEqual([]);
});

test('what the server held before the last tap isn’t shown after it', async () => {
  let tell = (_: GameState) => {};
  jest.mocked(GamesService.fetchGame).mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  const { bid, shown } = open();
  bid('pizza', 10);
  answers[0]?.reject(REFUSED);
  await settle();
  bid('taco', 10);
  answers[1]?.resolve();
  tell(game);
  await settle();
  expect(shown()).toEqual({ taco: 10 });
});

test('an answer from before a tap doesn’t undo it', async () => {
  const { store, bid, shown } = open();
  const { biddingAmounts } = store.getState();
  const old = { ...game, bids: [bidOn('taco')] };
  bid('pizza', 10);
  showHeldBids(store, old, biddingAmounts);
  answers[0]?.resolve();
  await settle();
  showHeldBids(store, old, biddingAmounts);
  expect(shown()).toEqual({ pizza: 10 });
});

test.each<[string, Bid[], string[]]>([
  ['have arrived', [bidOn('pizza')], []],
  ['have not', [], ['Purchase failed. Pls try again...']],
])(
  'when the bidding is over, the server tells whether unanswered bids %s',
  async (_, bids, told) => {
    const { store, bid, shown } = open();
    bid('pizza', 10);
    const { biddingAmounts } = store.getState();
    showHeldBids(store, { ...game, bids }, biddingAmounts);
    expect(shown()).toEqual({ pizza: 10 });
    showHeldBids(store, { ...game, phaseStatus: 'RESULT_PHASE', bids }, biddingAmounts);
    answers[0]?.reject(LOST);
    await settle();
    expect(shown()).toEqual(toBids(bids));
    expect(toasts()).toEqual(told);
  },
);

test.each([
  ['good', (late: (typeof answers)[number]) => late.resolve()],
  ['bad', (late: (typeof answers)[number]) => late.reject(REFUSED)],
])('a %s answer of the last game changes nothing in the next', async (_, end) => {
  const { store, bid, shown } = open();
  bid('pizza', 10);
  store.getState().setBids([bidOn('taco')], 'game-2');
  end(answers[0] as (typeof answers)[number]);
  await settle();
  expect(store.getState().biddingAmounts).toMatchObject({
    gameId: 'game-2',
    successfulBiddings: { taco: 10 },
  });
  expect(shown()).toEqual({ taco: 10 });
  expect(toasts()).toEqual([]);
});

describe('bids that are withdrawn', () => {
  test.each<[string, Error, Bid[], string | undefined]>([
    ['the server refuses', REFUSED, [bidOn('pizza')], 'It is too late'],
    ['its answer is lost', LOST, [], undefined],
    ['it never heard of it', LOST, [bidOn('pizza')], expect.stringContaining('still in the game')],
  ])('%s', async (_, error, left, message) => {
    const { store, shown } = open(bidOn('pizza'));
    const withdrawal = withdrawBids(store);
    held = left;
    answers[0]?.reject(error);
    expect(await withdrawal).toEqual(
      message ? { isWithdrawn: false, message } : { isWithdrawn: true },
    );
    expect(shown()).toEqual(toBids(left));
  });

  test('stay on the board until the answer, and the next game keeps its own', async () => {
    const { store, shown } = open(bidOn('pizza'));
    const withdrawal = withdrawBids(store);
    await settle();
    expect(shown()).toEqual({ pizza: 10 });
    store.getState().setBids([bidOn('taco')], 'game-2');
    answers[0]?.resolve();
    expect(await withdrawal).toEqual({ isWithdrawn: true });
    expect(shown()).toEqual({ taco: 10 });
  });
});
