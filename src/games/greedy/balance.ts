import { sumOf } from './amounts';
import { useGreedyGameStore } from './showing';
import type { GreedyGameStore } from './state';

/** What a newcomer plays with. */
const DEMO_BALANCE = 1000;

/** What the player can still bid: the server takes the coins only when the bidding ends. */
export function spendableBalance({ gameState, coins, biddingAmounts }: GreedyGameStore): number {
  const owned = gameState?.isStepWiseOnboardingEnabled ? DEMO_BALANCE : coins;
  // Bids of an earlier showing can be known before the coins are.
  return Math.max(owned - sumOf(biddingAmounts.biddings), 0);
}

export const useGreedyBalance = () => useGreedyGameStore(spendableBalance);
