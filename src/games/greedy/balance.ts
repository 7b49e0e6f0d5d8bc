import { sumOf } from './amounts';
import { useGreedyGameStore } from './showing';
import type { GreedyGameStore } from './store';

/** What a newcomer plays with. */
const DEMO_BALANCE = 1000;

/** What the player can still bid: the server takes the coins only when the bidding ends. */
export const spendableBalance = ({ gameState, coins, biddingAmounts }: GreedyGameStore) =>
  (gameState?.isStepWiseOnboardingEnabled ? DEMO_BALANCE : coins) - sumOf(biddingAmounts.biddings);

export const useGreedyBalance = () => useGreedyGameStore(spendableBalance);
