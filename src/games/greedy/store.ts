import type { CancelTokenSource } from 'axios';
import { createStore, type StoreApi } from 'zustand';
import { sumOf, toBids } from './amounts';
import { sendBids } from './bids';
import type {
  Bid,
  Bids,
  GameItem,
  GameResultRecord,
  GameRoundRecord,
  OnboardingStep,
  SocialProof,
} from './types';

/** The server's game, as it is played on this phone. */
export interface GameState extends GameRoundRecord {
  /** The server's clock minus the device's. */
  serverTimeOffset: number;
  /** A newcomer is shown around: nothing that they do reaches the server. */
  isStepWiseOnboardingEnabled: boolean;
  /** What the demo shows, and where it is, from 1. Past the last one it is over. */
  onboardingSteps: OnboardingStep[];
  stepNo: number;
}

/** The player's bids in one game. */
export interface BiddingAmounts {
  gameId?: string;
  /** As the board shows them. */
  biddings: Bids;
  /** As the server is known to hold them. */
  successfulBiddings: Bids;
}

/** One showing of the game. */
export interface GreedyGameStore {
  gameState: GameState | null;
  /** How the game has ended. It may be known before the player is shown. */
  gameResultState: GameResultRecord | null;
  biddingAmounts: BiddingAmounts;
  /** Cancels the bids that are on their way to the server. */
  bidRequest: CancelTokenSource | null;
  /** What the player owns, with the coins of the bids: these are still on the board. */
  coins: number;
  socialProof: SocialProof | null;

  /** The chip that is chosen, and the food. */
  selectedAmount: number | null;
  selectedMultiplier: GameItem | null;
  /** The player wanted to bid more than they have. */
  isBalanceLow: boolean;

  isPurchaseBannerShown: boolean;
  isLeaveNowBannerShown: boolean;

  /** Raised when the live game is to be loaded anew, after the demo. */
  fetchKey: number;
  refetchState: () => void;

  /** Shows the bid, and sends all of them in the same turn: a last-moment bid must still leave. */
  setBiddingAmount: (itemId: string, amount: number) => void;
  /** Takes over what the server holds. */
  setBids: (bids: Bid[] | null | undefined, gameId?: string) => void;
  resetBid: (gameId?: string) => void;

  /** On to the demo's next step; with a type only if that is the kind of the current one. */
  incrementOnboardingStep: (type?: OnboardingStep['type']) => void;
}

export type GreedyGameStoreApi = StoreApi<GreedyGameStore>;

export const createGreedyGameStore = (): GreedyGameStoreApi =>
  createStore<GreedyGameStore>((set, get, store) => ({
    gameState: null,
    gameResultState: null,
    biddingAmounts: { biddings: {}, successfulBiddings: {} },
    bidRequest: null,
    coins: 0,
    socialProof: null,
    selectedAmount: null,
    selectedMultiplier: null,
    isBalanceLow: false,
    isPurchaseBannerShown: false,
    isLeaveNowBannerShown: false,
    fetchKey: 0,

    refetchState: () => set({ fetchKey: get().fetchKey + 1 }),

    setBiddingAmount(itemId, amount) {
      const { biddingAmounts } = get();
      const { [itemId]: _, ...biddings } = biddingAmounts.biddings;
      if (amount) biddings[itemId] = amount;
      set({ biddingAmounts: { ...biddingAmounts, biddings } });
      sendBids(store);
    },

    setBids(bids, gameId) {
      const { biddingAmounts: last, coins, gameState } = get();
      const biddings = toBids(bids);
      // The server has taken what was bid in the last game, long before it tells the new balance.
      const isOver = gameId !== last.gameId && !gameState?.isStepWiseOnboardingEnabled;
      set({
        biddingAmounts: { gameId, biddings, successfulBiddings: biddings },
        bidRequest: null,
        coins: isOver ? coins - sumOf(last.biddings) : coins,
      });
    },

    resetBid: (gameId) => get().setBids([], gameId),

    incrementOnboardingStep(type) {
      const { gameState } = get();
      if (!gameState?.isStepWiseOnboardingEnabled) return;
      if (type && currentStep(gameState)?.type !== type) return;
      set({ gameState: { ...gameState, stepNo: gameState.stepNo + 1 } });
    },
  }));

/** What the demo shows now. Nothing in a live game, and after the last step. */
export function currentStep(game: GameState | null): OnboardingStep | undefined {
  if (!game?.isStepWiseOnboardingEnabled) return undefined;
  return game.onboardingSteps[game.stepNo - 1];
}
