/*
 * Checks the rules of a game's course as pure functions, without timers or a server. Each row
 * takes a round and an event, and states the phase and result that follow along with the deadlines
 * then due. A second table checks when an answer from the server is too old to be shown. Times are
 * plain numbers on the server's clock.
 */
import { type Deadline, deadlinesOf, isOutdated, nextRound, type RoundEvent } from './rounds';
import type { GameState } from './state';
import type { BiddingPhase, GameResultRecord } from './types';

const phases = {
  biddingPhaseEndTimestamp: 20_000,
  waitingPhaseEndTimestamp: 30_000,
  resultPhaseEndTimestamp: 40_000,
};
/**
 * Pizza is the result the round already holds, taco the one the server brings, so the expected
 * value tells which of them was kept.
 */
const pizza: GameResultRecord = { currentGame: { item: { itemId: 'pizza' } } };
const taco: GameResultRecord = { currentGame: { item: { itemId: 'taco' } } };

/**
 * A game in its result phase carries taco, the others no result. `more` is spread last and so can
 * replace any field, such as the id.
 */
const game = (phaseStatus: BiddingPhase, more: Partial<GameState> = {}) =>
  ({
    gameId: 'game-1',
    phaseStatus,
    phases,
    gameMeta: phaseStatus === 'RESULT_PHASE' ? { result: taco } : {},
    ...more,
  }) as GameState;
const next = { gameId: 'game-2' };

/**
 * The result of the game before is still held while the bidding runs.
 */
const bidding = { gameState: game('BIDDING_PHASE'), gameResultState: pizza };
const waiting = { gameState: game('WAITING_PHASE'), gameResultState: null };
/**
 * Still waiting, but the result is known: the draw can be shown.
 */
const drawn = { ...waiting, gameResultState: pizza };
const ended = { gameState: game('RESULT_PHASE'), gameResultState: pizza };

const load = (...args: Parameters<typeof game>): RoundEvent => ({
  type: 'load',
  game: game(...args),
});
const lookAhead = (...args: Parameters<typeof game>): RoundEvent => ({
  type: 'look ahead',
  game: game(...args),
});

/**
 * The bids go 2000 ms before the bidding ends: 20,000 - 2000 = 18,000.
 */
const BIDS: [Deadline['step'], number][] = [
  ['send bids', 18_000],
  ['end bidding', 20_000],
];
/**
 * No `config` is given, so the look ahead comes the default 2000 ms before the waiting ends at
 * 30,000.
 */
const AHEAD: typeof BIDS = [
  ['look ahead', 28_000],
  ['load', 30_000],
];
/**
 * The waiting's end plus the longest draw: 30,000 + 4800.
 */
const DRAW: typeof BIDS = [['show result', 34_800]];
/**
 * Coins are counted from the end of the waiting, even if the result was shown earlier.
 */
const END: typeof BIDS = [
  ['count coins', 30_000],
  ['load', 40_000],
];

// The columns are: title, round before, event, then the phase, result and deadlines expected after
// it.
test.each<[string, typeof waiting | typeof drawn, RoundEvent, BiddingPhase, unknown, typeof BIDS]>([
  ['the last result goes', bidding, { type: 'end bidding' }, 'WAITING_PHASE', null, AHEAD],
  ['the result is there', waiting, lookAhead('RESULT_PHASE'), 'WAITING_PHASE', taco, DRAW],
  ['it isn’t yet', waiting, lookAhead('WAITING_PHASE'), 'WAITING_PHASE', null, AHEAD],
  ['that of another game', waiting, lookAhead('RESULT_PHASE', next), 'WAITING_PHASE', null, AHEAD],
  ['one that came too late', ended, lookAhead('RESULT_PHASE'), 'RESULT_PHASE', pizza, END],
  ['the draw is over', drawn, { type: 'show result' }, 'RESULT_PHASE', pizza, END],
  ['it was missed', waiting, load('RESULT_PHASE'), 'RESULT_PHASE', taco, END],
  ['a look at another app', drawn, load('WAITING_PHASE'), 'WAITING_PHASE', pizza, DRAW],
  ['a longer one', drawn, load('WAITING_PHASE', next), 'WAITING_PHASE', null, AHEAD],
  ['the next game', ended, load('BIDDING_PHASE', next), 'BIDDING_PHASE', pizza, BIDS],
  [
    'the demo has no end',
    ended,
    load('BIDDING_PHASE', { isStepWiseOnboardingEnabled: true }),
    'BIDDING_PHASE',
    pizza,
    [],
  ],
])('%s', (_, round, event, phase, result, deadlines) => {
  const after = nextRound(round, event);
  expect([after.gameState?.phaseStatus, after.gameResultState]).toEqual([phase, result]);
  // Compares the order, too: deadlines are expected from the earliest to the latest.
  expect(deadlinesOf(after).map(({ step, at }) => [step, at])).toEqual(deadlines);
});

// The player sees the waiting phase, which ends at 30,000. An answer is old if it is of the same
// game, its phase is no later than that one and its clock has reached that end; at 29,000 the same
// phase is still current.
test.each([
  ['the phase that has just ended', game('WAITING_PHASE'), 30_000, true],
  ['one before it', game('BIDDING_PHASE'), 31_000, true],
  ['the next one', game('RESULT_PHASE'), 30_000, false],
  ['the same one before its end', game('WAITING_PHASE'), 29_000, false],
  ['the next game', game('BIDDING_PHASE', next), 30_000, false],
])('a server that tells of %s', (_, answer, currentServerTimestamp, isOld) => {
  expect(isOutdated(waiting, { ...answer, currentServerTimestamp })).toBe(isOld);
});
