import type { StoreApi } from 'zustand';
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
  /** Who plays. */
  userId: string;
  gameState: GameState | null;
  /** How the game has ended. It may be known before the player is shown. */
  gameResultState: GameResultRecord | null;
  biddingAmounts: BiddingAmounts;
  /** The newest that have left for the server, until it has answered. */
  bidsOnTheirWay: Bids | null;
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

  /** Shows the bid, and sends all of them. */
  setBiddingAmount: (itemId: string, amount: number) => void;
  /** Takes over what the server holds. */
  setBids: (bids: Bid[] | undefined, gameId?: string) => void;
  resetBid: (gameId?: string) => void;

  /** On to the demo's next step; with a type only if that is the kind of the current one. */
  incrementOnboardingStep: (type?: OnboardingStep['type']) => void;
}

export type GreedyGameStoreApi = StoreApi<GreedyGameStore>;

/** What the demo shows now. Nothing in a live game, and after the last step. */
export function currentStep(game: GameState | null): OnboardingStep | undefined {
  if (!game?.isStepWiseOnboardingEnabled) return undefined;
  return game.onboardingSteps[game.stepNo - 1];
}
