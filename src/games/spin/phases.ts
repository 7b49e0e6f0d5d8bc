import type { SpinWheelGame, SpinWheelItem } from './types';

/** What the player sees is what the server holds, but for the time that a spin takes. */
export interface SpinWheelState {
  stage:
    | 'loading'
    | 'failed'
    /** The game as the server tells it. */
    | 'shown'
    /** The server draws the prize. */
    | 'asked'
    /** The wheel turns onto it. */
    | 'turning'
    | 'won'
    | 'lost'
    /** The window has ended without a spin, or the prize is gone. */
    | 'time over';
  game: SpinWheelGame | null;
  /** The server's clock minus the device's. */
  serverTimeOffset: number;
  /** How often the server has told the game. Each time the countdowns begin anew. */
  answers: number;
  /** What a spin has brought, as long as that is told. */
  currResult: SpinWheelItem | null;
  /** What the player has opened over the game. */
  layer: 'faq' | 'farewell' | null;
}

interface Arrival {
  game: SpinWheelGame;
  serverTimeOffset: number;
}

/** Until when the player may spin, or claim what a spin has brought. */
export function endOf(game: SpinWheelGame | null) {
  const { gameEndTimestamp, rewardClaimExpirationTimestamp } = game?.gameMeta?.config ?? {};
  return isOnWheel(game) ? gameEndTimestamp : rewardClaimExpirationTimestamp;
}

export type SpinWheelEvent =
  | { type: 'load' | 'fail' | 'ask' | 'come to rest' | 'celebrated' | 'run out' }
  | ({ type: 'show'; isOver?: boolean } & Arrival)
  | ({ type: 'turn'; item: SpinWheelItem } & Arrival)
  | { type: 'cover'; layer: SpinWheelState['layer'] };

export const AT_FIRST: SpinWheelState = {
  stage: 'loading',
  game: null,
  serverTimeOffset: 0,
  answers: 0,
  currResult: null,
  layer: null,
};

export function nextState(state: SpinWheelState, event: SpinWheelEvent): SpinWheelState {
  switch (event.type) {
    case 'load':
      return { ...state, stage: 'loading', currResult: null, layer: null };
    case 'fail':
      return { ...AT_FIRST, stage: 'failed' };
    case 'show': {
      const { game, serverTimeOffset, isOver } = event;
      const isTold = state.stage === 'lost' && game.gameId === state.game?.gameId;
      const lost =
        (isTold || !isWheelPhase(game)) && hasLost(game) && game.gameMeta?.result?.winningItem;
      const stage = state.stage === 'time over' && isOver ? 'time over' : 'shown';
      return withFittingLayer({
        stage: lost ? 'lost' : stage,
        game,
        serverTimeOffset,
        answers: state.answers + 1,
        currResult: lost || null,
        layer: state.layer,
      });
    }
    case 'ask':
      return { ...state, stage: 'asked' };
    case 'turn': {
      const { item, serverTimeOffset } = event;
      // The prizes keep their places while the wheel turns.
      const game = { ...event.game, items: state.game?.items };
      return { ...state, stage: 'turning', game, serverTimeOffset, currResult: item };
    }
    case 'come to rest':
      return { ...state, stage: hasLost(state.game) ? 'lost' : 'won' };
    case 'celebrated':
      return { ...state, stage: 'shown', currResult: null };
    case 'run out':
      // Who has spun in time is told what that has brought, however long it takes.
      return state.stage === 'shown' ? withFittingLayer({ ...state, stage: 'time over' }) : state;
    case 'cover':
      return { ...state, layer: event.layer };
  }
}

/** The player may still spin. */
export const isWheelPhase = (game: SpinWheelGame | null) =>
  game?.phaseStatus === 'BIDDING_PHASE' || game?.phaseStatus === 'SPINNING_PHASE';

const hasLost = (game: SpinWheelGame | null) => game?.gameMeta?.result?.resultType === 'LOSER';

const isOnWheel = (game: SpinWheelGame | null) => isWheelPhase(game) || hasLost(game);

/** Whatever is loaded meanwhile would hide a prize that the player has yet to see. */
export const isSpinning = ({ stage }: SpinWheelState) =>
  stage === 'asked' || stage === 'turning' || stage === 'won';

export function viewOf(state: SpinWheelState): 'loading' | 'error' | 'empty' | 'wheel' | 'result' {
  const { stage, game } = state;
  if (stage === 'loading') return 'loading';
  if (stage === 'failed') return 'error';
  if (isSpinning(state)) return 'wheel';
  if (!game?.phaseStatus) return 'empty';
  return isOnWheel(game) ? 'wheel' : 'result';
}

export const hasGameInView = (state: SpinWheelState) => ['wheel', 'result'].includes(viewOf(state));

const overlays = { won: 'WIN', lost: 'LOSE', 'time over': 'TIME_EXPIRED' } as const;

/** What covers the wheel or the result. */
export const overlayOf = ({ stage }: SpinWheelState) =>
  stage in overlays ? overlays[stage as keyof typeof overlays] : null;

const hasPrizeToClaim = ({ stage, game }: SpinWheelState) =>
  stage === 'shown' && game?.phaseStatus === 'REWARD_CLAIM_PHASE';

/** Nothing lies over an empty page, and nobody need stay for a prize that is gone. */
function withFittingLayer(state: SpinWheelState): SpinWheelState {
  const fits = state.layer === 'farewell' ? hasPrizeToClaim(state) : hasGameInView(state);
  return fits ? state : { ...state, layer: null };
}

/** What comes of a press on any of the ways out. */
export function exitStep(state: SpinWheelState): 'close the FAQ' | 'ask' | 'leave' {
  if (state.layer === 'faq') return 'close the FAQ';
  return hasPrizeToClaim(state) ? 'ask' : 'leave';
}

export const SEGMENTS = 6;

/** The drawn prize, if the wheel has it: it can turn onto no other one. */
export function drawnItem(answer: SpinWheelGame, items: SpinWheelItem[] = []) {
  const itemId = answer.gameMeta?.result?.winningItem?.itemId;
  return items.slice(0, SEGMENTS).find((item) => itemId && item.itemId === itemId);
}

/** Whether the server has nothing new to tell. */
export const isSamePhase = (game: SpinWheelGame, before: SpinWheelGame | null) =>
  game.gameId === before?.gameId && game.phaseStatus === before?.phaseStatus;
