import type { GameState, GreedyGameStore } from './state';
import type { BiddingPhase, GameRoundRecord } from './types';

/** What the store holds of the game that is played. */
type Round = Pick<GreedyGameStore, 'gameState' | 'gameResultState'>;

export type RoundEvent =
  /** The server's game, for the player to see. */
  | { type: 'load'; game: GameState }
  /** The server's game, read for its result before the player may see that. */
  | { type: 'look ahead'; game: GameRoundRecord }
  | { type: 'end bidding' }
  | { type: 'show result' };

export function nextRound(round: Round, event: RoundEvent): Round {
  const { gameState, gameResultState } = round;
  if (event.type === 'load') return loaded(round, event.game);
  if (!gameState) return round;
  switch (event.type) {
    case 'look ahead': {
      const { gameId, phaseStatus, gameMeta } = event.game;
      const isAwaited = gameId === gameState.gameId && gameState.phaseStatus === 'WAITING_PHASE';
      const result = phaseStatus === 'RESULT_PHASE' && gameMeta?.result;
      return isAwaited && result ? { gameState, gameResultState: result } : round;
    }
    case 'end bidding':
      return { gameState: { ...gameState, phaseStatus: 'WAITING_PHASE' }, gameResultState: null };
    case 'show result':
      return { gameState: { ...gameState, phaseStatus: 'RESULT_PHASE' }, gameResultState };
  }
}

function loaded({ gameState, gameResultState }: Round, game: GameState): Round {
  switch (game.phaseStatus) {
    case 'RESULT_PHASE':
      return { gameState: game, gameResultState: game.gameMeta?.result ?? null };
    case 'WAITING_PHASE': {
      const isSame = game.gameId === gameState?.gameId;
      return { gameState: game, gameResultState: isSame ? gameResultState : null };
    }
    default:
      // The last result is still on its way out of view.
      return { gameState: game, gameResultState };
  }
}

/** What is due at a moment of the server's clock. */
export interface Deadline {
  at: number;
  step: 'send bids' | 'end bidding' | 'look ahead' | 'show result' | 'count coins' | 'load';
}

/** So long before the end of the bidding, bids wait for nothing any more. */
export const LAST_MOMENTS = 2000;
const LOOK_AHEAD = 2000;
/** One turn of the highlight and the winner's moment. Whatever holds them up must not hold the game. */
const LONGEST_DRAW = 4800;

export function deadlinesOf({ gameState, gameResultState }: Round): Deadline[] {
  if (!gameState || gameState.isStepWiseOnboardingEnabled) return [];
  const { phases, config } = gameState;
  const biddingEnd = phases.biddingPhaseEndTimestamp;
  const waitingEnd = phases.waitingPhaseEndTimestamp;
  switch (gameState.phaseStatus) {
    case 'BIDDING_PHASE':
      return [
        { at: biddingEnd - LAST_MOMENTS, step: 'send bids' },
        { at: biddingEnd, step: 'end bidding' },
      ];
    case 'WAITING_PHASE':
      if (gameResultState) return [{ at: waitingEnd + LONGEST_DRAW, step: 'show result' }];
      return [
        { at: waitingEnd - (config?.prefetchResultTime || LOOK_AHEAD), step: 'look ahead' },
        { at: waitingEnd, step: 'load' },
      ];
    case 'RESULT_PHASE':
      return [
        // The server pays when the waiting ends, and the player may see the result before.
        { at: waitingEnd, step: 'count coins' },
        { at: phases.resultPhaseEndTimestamp, step: 'load' },
      ];
    default:
      return [];
  }
}

const PHASES: BiddingPhase[] = ['BIDDING_PHASE', 'WAITING_PHASE', 'RESULT_PHASE'];

/** Whether the server still tells of a phase that the player has seen to its end. */
export function isOutdated({ gameState }: Round, answer: GameRoundRecord): boolean {
  if (answer.gameId !== gameState?.gameId) return false;
  const { biddingPhaseEndTimestamp, waitingPhaseEndTimestamp, resultPhaseEndTimestamp } =
    answer.phases;
  const ends = [biddingPhaseEndTimestamp, waitingPhaseEndTimestamp, resultPhaseEndTimestamp];
  const shown = PHASES.indexOf(gameState.phaseStatus);
  return (
    PHASES.indexOf(answer.phaseStatus) <= shown &&
    answer.currentServerTimestamp >= (ends[shown] ?? 0)
  );
}
