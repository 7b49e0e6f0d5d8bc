import { timeUntil } from '../../serverClock';
import type { GameState, GreedyGameStore } from '../state';
import type { GameItem } from '../types';

/** What a press on a chip or a food leads to. */
export type BidStep =
  | { kind: 'none' }
  | { kind: 'choose chip'; amount: number }
  | { kind: 'choose food first' }
  | { kind: 'limit reached' }
  | { kind: 'too few coins' }
  | { kind: 'nothing to take back' }
  /** `bid` replaces what the player has put on the item. */
  | { kind: 'bid'; item: GameItem; chip: number; bid: number };

interface Press {
  /** The chip that was pressed. */
  amount?: number;
  /** The food that was pressed. */
  itemId?: string;
}

/** The clock counts as well: a phone that wakes up still shows the phase in which it was locked. */
const isBiddingOpen = (game: GameState) =>
  game.phaseStatus === 'BIDDING_PHASE' &&
  (game.isStepWiseOnboardingEnabled ||
    timeUntil(game.phases.biddingPhaseEndTimestamp, game.serverTimeOffset) > 0);

/** What both kinds of press have in common: either the chip and the food, or the last word. */
function readBoard(store: GreedyGameStore, { amount, itemId }: Press) {
  const { gameState, selectedAmount: chip, selectedMultiplier, biddingAmounts } = store;
  if (!gameState || !isBiddingOpen(gameState)) return { kind: 'none' } as const;
  if (amount && amount !== chip) return { kind: 'choose chip', amount } as const;
  if (!chip) return { kind: 'none' } as const;
  const wanted = itemId ?? selectedMultiplier?.itemId;
  const item = gameState.items?.find((food) => food.itemId === wanted);
  if (!item) return { kind: 'choose food first' } as const;
  const bid = biddingAmounts.biddings[item.itemId] ?? 0;
  return { kind: 'ready', item, chip, bid } as const;
}

/** `balance` is what the player can still spend. */
export function addStep(store: GreedyGameStore, balance: number, press: Press): BidStep {
  const board = readBoard(store, press);
  if (board.kind !== 'ready') return board;
  const { item, chip, bid } = board;
  const limit = item.maxBidAmount || Number.POSITIVE_INFINITY;
  if (bid >= limit) return { kind: 'limit reached' };
  if (balance < chip) return { kind: 'too few coins' };
  return { kind: 'bid', item, chip, bid: Math.min(bid + chip, limit) };
}

export function subtractStep(store: GreedyGameStore, press: Press): BidStep {
  const board = readBoard(store, press);
  if (board.kind !== 'ready') return board;
  const { item, chip, bid } = board;
  if (!bid) return { kind: 'nothing to take back' };
  return { kind: 'bid', item, chip, bid: Math.max(bid - chip, 0) };
}
