/*
 * Checks the rules of bidding without drawing anything: a store is filled by hand, a press goes
 * in, and the step that comes out is compared. The table covers adding, the last test taking back.
 */
import type { GameState } from '../state';
import { createGreedyGameStore } from '../store';
import { addStep, subtractStep } from './bidding';

const pizza = { itemId: 'pizza' };
const leg = { itemId: 'leg', maxBidAmount: 1000 };

/** Ten seconds are left to bid. */
const game = (more: Partial<GameState> = {}) =>
  ({
    phaseStatus: 'BIDDING_PHASE',
    items: [pizza, leg],
    phases: { biddingPhaseEndTimestamp: Date.now() + 10_000 },
    serverTimeOffset: 0,
    ...more,
  }) as GameState;

/**
 * The chosen chip is always 100 here, and no food is selected. The boards of the table are made
 * when the file loads, and their ten seconds run from then on.
 */
function board(bids: Record<string, number> = {}, more?: Partial<GameState>) {
  const store = createGreedyGameStore();
  store.setState({
    gameState: game(more),
    selectedAmount: 100,
    biddingAmounts: { biddings: bids, successfulBiddings: {} },
  });
  return store.getState();
}

const onLeg = { itemId: 'leg' };
/**
 * The server's clock is 11 seconds ahead, so the ten seconds left become -1 and bidding is over,
 * although the phase still says otherwise.
 */
const locked = { serverTimeOffset: 11_000 };

test.each([
  ['a bid grows by the chip', board({ leg: 50 }), 100, onLeg, 150],
  ['up to the limit', board({ leg: 950 }), 100, onLeg, 1000],
  ['and no further', board({ leg: 1000 }), 5000, onLeg, 'limit reached'],
  ['not beyond the coins', board({ pizza: 50 }), 99, onLeg, 'too few coins'],
  ['the limit doesn’t make the chip cheaper', board({ leg: 950 }), 60, onLeg, 'too few coins'],
  ['another chip is only chosen', board(), 0, { amount: 50 }, 'choose chip'],
  ['the chosen one needs a food', board(), 500, { amount: 100 }, 'choose food first'],
  [
    'nobody bids while the food is drawn',
    board({}, { phaseStatus: 'WAITING_PHASE' }),
    500,
    onLeg,
    'none',
  ],
  ['nor on a phone that wakes up too late', board({}, locked), 500, onLeg, 'none'],
  [
    'the demo has all the time',
    board({}, { ...locked, isStepWiseOnboardingEnabled: true }),
    500,
    onLeg,
    100,
  ],
])('%s', (_, store, balance, press, expected) => {
  // Bids are compared by their new amount, other steps by their kind. From 950 the limit leaves
  // room for 50 only, yet 60 coins don't pay for the chip of 100.
  const step = addStep(store, balance, press);
  expect(step.kind === 'bid' ? step.bid : step.kind).toBe(expected);
});

test('what is taken back leaves no debt', () => {
  const after = (bids: Record<string, number>) => subtractStep(board(bids), onLeg);
  expect(after({ leg: 150 })).toMatchObject({ kind: 'bid', bid: 50 });
  // 30 less a chip of 100 stops at 0.
  expect(after({ leg: 30 })).toMatchObject({ kind: 'bid', bid: 0 });
  expect(after({ pizza: 100 })).toEqual({ kind: 'nothing to take back' });
});
