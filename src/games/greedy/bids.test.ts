/*
 * Plays taps, withdrawals and server answers against a real game store, with three service calls
 * replaced. Placing and cancelling bids return promises whose ends wait in `answers`, in the order
 * of the calls, while fetching the game tells what `held` contains at that time. A test taps, ends
 * an answer as good, refused, lost or broken, lets the promises run with `settle`, and then looks
 * at the board, the toasts and what was sent.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { host } from '../../../simulator/host/host';
import { toBids } from './amounts';
import { showHeldBids, withdrawBids } from './bids';
import { GamesService } from './service';
import type { GameState } from './state';
import { createGreedyGameStore } from './store';
import type { Bid } from './types';

/**
 * It carries no response, so nobody can tell whether the request reached the server.
 */
const LOST = new AxiosError('Network Error');
const refusal = (status: number) =>
  new AxiosError('Refused', 'ERR', undefined, null, {
    status,
    data: { message: 'It is too late' },
  } as AxiosResponse);
/**
 * With a 409 the server has turned the request down; with a 500 it may have acted before it
 * failed, so the two end differently below.
 */
const REFUSED = refusal(409);
const BROKEN = refusal(500);

interface Answer {
  resolve: () => void;
  reject: (error: Error) => void;
}

/** What the server holds, and how its answers end. */
let held: Bid[];
/**
 * One entry for each call that places or cancels bids, oldest first, so answers[1] belongs to the
 * second request.
 */
let answers: Answer[];

const answer = () =>
  new Promise<void>((resolve, reject) => {
    answers.push({ resolve, reject });
  });

/**
 * Moves the clock by nothing, but lets waiting promises go on.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  // The clock stands still too, so a deadline reckoned from Date.now() comes no nearer unless a
  // test advances the time.
  jest.useFakeTimers();
  host.start({ platform: 'android' });
  held = [];
  answers = [];
  jest.spyOn(GamesService, 'placeBid').mockImplementation(answer);
  jest.spyOn(GamesService, 'cancelBid').mockImplementation(answer);
  // Looks at `held` on each call, so a test can change what the server holds after the game is
  // open.
  jest.spyOn(GamesService, 'fetchGame').mockImplementation(async () => ({ ...game, bids: held }));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Both phases end so far in the future that time plays no part unless a test sets an end of its
 * own.
 */
const game = {
  gameId: 'game-1',
  phaseStatus: 'BIDDING_PHASE',
  phases: {
    biddingPhaseEndTimestamp: Number.MAX_SAFE_INTEGER,
    waitingPhaseEndTimestamp: Number.MAX_SAFE_INTEGER,
  },
  serverTimeOffset: 0,
} as GameState;
const bidOn = (itemId: string, bidAmount = 10) => ({ itemId, bidAmount });

/** The player has bid on these, and the server knows it. */
function open(...bids: Bid[]) {
  held = bids;
  const store = createGreedyGameStore();
  store.setState({ gameState: game });
  // The bids are stored under the game's id, by which later answers are told from those of another
  // game.
  store.getState().setBids(bids, 'game-1');
  return {
    store,
    bid: (itemId: string, amount: number) => store.getState().setBiddingAmount(itemId, amount),
    // Reads the store afresh on each call, so it can be asked again after every step.
    shown: () => store.getState().biddingAmounts.biddings,
  };
}
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

/**
 * toBids drops foods with an amount of 0, so a bid taken back to nothing compares as missing.
 */
const sent = () => jest.mocked(GamesService.placeBid).mock.calls.map(([{ bids }]) => toBids(bids));

test.each([
  ['good', (first: Answer) => first.resolve()],
  ['bad', (first: Answer) => first.reject(REFUSED)],
  ['lost', (first: Answer) => first.reject(LOST)],
])('bids wait for the %s answer to those before, and then the newest leave', async (_, end) => {
  const { bid, shown } = open(bidOn('taco', 50), bidOn('leg', 0));
  // The 10 leaves at once. The 20 and the 0 come while it is unanswered, and only the newest goes
  // out next: the second request holds the taco alone, and the 20 is never sent.
  for (const amount of [10, 20, 0]) bid('pizza', amount);
  expect(sent()).toEqual([{ taco: 50, pizza: 10 }]);
  end(answers[0] as Answer);
  await settle();
  // Like those at the start, which may not stand any more.
  expect(sent().slice(1)).toEqual([{ taco: 50 }]);
  answers[1]?.resolve();
  await settle();
  expect(shown()).toEqual({ taco: 50 });
  expect(sent()).toHaveLength(2);
  // Even a refused first request brings no toast, because newer bids followed it and were taken.
  expect(toasts()).toEqual([]);
});

describe('in the last two seconds', () => {
  /** Two taps, of which neither waits for the other. */
  function bidTwice() {
    const { store, bid, shown } = open();
    // With 1900 ms left, the second tap goes out without waiting for the answer to the first.
    const phases = { ...game.phases, biddingPhaseEndTimestamp: Date.now() + 1900 };
    store.setState({ gameState: { ...game, phases } });
    bid('pizza', 10);
    bid('pizza', 20);
    expect(sent()).toEqual([{ pizza: 10 }, { pizza: 20 }]);
    return shown;
  }

  test('the server tells which bids came last', async () => {
    const shown = bidTwice();
    // Both answers are good, yet the server ended up with the earlier 10 while 20 was sent last.
    // The board has to follow the server, and the player hears of it.
    held = [bidOn('pizza', 10)];
    for (const { resolve } of answers) resolve();
    await settle();
    expect(shown()).toEqual({ pizza: 10 });
    expect(toasts()).toEqual(['Purchase failed. Pls try again...']);
  });

  test('those that came in time stay in view', async () => {
    // This question is never answered, so the board can go by the answers to the taps alone.
    jest.mocked(GamesService.fetchGame).mockReturnValue(new Promise(() => {}));
    const shown = bidTwice();
    answers[0]?.resolve();
    await settle();
    expect(shown()).toEqual({ pizza: 20 });
    // The 20 is refused, so the board falls back to the 10 that was accepted before.
    answers[1]?.reject(REFUSED);
    await settle();
    expect(shown()).toEqual({ pizza: 10 });
  });
});

test('the bids of a tap whose answer was lost may stand', async () => {
  const { bid, shown } = open();
  bid('pizza', 10);
  // The first request did arrive, though its answer gets lost. After the second is refused, the 10
  // must come from the server, since no good answer ever confirmed it.
  held = [bidOn('pizza')];
  bid('pizza', 20);
  answers[0]?.reject(LOST);
  await settle();
  answers[1]?.reject(REFUSED);
  await settle();
  expect(shown()).toEqual({ pizza: 10 });
});

test('a server that broke down may have taken the bids before', async () => {
  const { bid, shown } = open();
  bid('pizza', 10);
  held = [bidOn('pizza')];
  // The server took the 10 and then failed. What it holds equals what was sent, so there is no
  // toast.
  answers[0]?.reject(BROKEN);
  await settle();
  expect(shown()).toEqual({ pizza: 10 });
  expect(toasts()).toEqual([]);
});

test('a server that can’t be reached is asked until it tells', async () => {
  const { bid, shown } = open();
  const offline = jest.spyOn(GamesService, 'fetchGame').mockRejectedValue(LOST);
  bid('pizza', 10);
  held = [bidOn('pizza')];
  answers[0]?.reject(LOST);
  await jest.advanceTimersByTimeAsync(2000);
  // Until the server can be asked, the board shows the bids from before the tap, here none.
  expect(shown()).toEqual({});
  offline.mockResolvedValue({ ...game, bids: held });
  await jest.advanceTimersByTimeAsync(2000);
  expect(shown()).toEqual({ pizza: 10 });
  expect(toasts()).toEqual([]);
});

test('what the server held before the last tap isn’t shown after it', async () => {
  let tell = (_: GameState) => {};
  // Stays open until `tell` is called, which puts the tap on the taco between the question and its
  // reply.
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
  // This game lists no bids, so showing it would empty the board and lose the taco.
  tell(game);
  await settle();
  expect(shown()).toEqual({ taco: 10 });
});

test('an answer from before a tap doesn’t undo it', async () => {
  const { store, bid, shown } = open();
  // Kept from before the tap. The board is corrected only if this very object is still in the
  // store, so both calls below do nothing.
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
    // While bidding goes on, an unanswered bid may still arrive, so the 10 stays. The same list in
    // the result phase is final and settles it.
    showHeldBids(store, { ...game, bids }, biddingAmounts);
    expect(shown()).toEqual({ pizza: 10 });
    showHeldBids(store, { ...game, phaseStatus: 'RESULT_PHASE', bids }, biddingAmounts);
    // The matter is settled by then, so this late answer must neither change the board nor bring a
    // second toast.
    answers[0]?.reject(LOST);
    await settle();
    expect(shown()).toEqual(toBids(bids));
    expect(toasts()).toEqual(told);
  },
);

test.each([
  ['good', (late: Answer) => late.resolve()],
  ['bad', (late: Answer) => late.reject(REFUSED)],
])('a %s answer of the last game changes nothing in the next', async (_, end) => {
  const { store, bid, shown } = open();
  bid('pizza', 10);
  // The next game begins while the request of the last one is still unanswered.
  store.getState().setBids([bidOn('taco')], 'game-2');
  end(answers[0] as Answer);
  await settle();
  expect(store.getState().biddingAmounts).toMatchObject({
    gameId: 'game-2',
    successfulBiddings: { taco: 10 },
  });
  expect(shown()).toEqual({ taco: 10 });
  expect(toasts()).toEqual([]);
});

describe('bids that are withdrawn', () => {
  // The columns are the name, how the request to cancel fails, what the server holds afterwards
  // and the message expected. Without a message the withdrawal counts as done.
  test.each<[string, Error, Bid[], string | undefined]>([
    ['the server refuses', REFUSED, [bidOn('pizza')], 'It is too late'],
    ['its answer is lost', LOST, [], undefined],
    ['it breaks down afterwards', BROKEN, [], undefined],
    ['it never heard of it', LOST, [bidOn('pizza')], expect.stringContaining('still in the game')],
  ])('%s', async (_, error, left, message) => {
    const { store, shown } = open(bidOn('pizza'));
    const withdrawal = withdrawBids(store);
    // Set before the answer fails, so the question that follows a lost or broken answer finds it.
    // A refusal needs no question, as it brings the server's own message.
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
    // The good answer belongs to game-1, so it must not clear the bids now stored under game-2.
    store.getState().setBids([bidOn('taco')], 'game-2');
    answers[0]?.resolve();
    expect(await withdrawal).toEqual({ isWithdrawn: true });
    expect(shown()).toEqual({ taco: 10 });
  });
});
