import { useVgStore } from '../../gifting/store';
import { useGreedyGameStore } from './showing';
import type { GreedyGameStore } from './store';

/** What a newcomer plays with. */
const DEMO_BALANCE = 1000;

/** What the player can still bid: the server takes the coins only when the bidding ends. */
export function spendableBalance(game: GreedyGameStore, inflowBalance: number): number {
  const isDemo = game.gameState?.isStepWiseOnboardingEnabled;
  const staked = Object.values(game.biddingAmounts.biddings).reduce((sum, bid) => sum + bid, 0);
  return (isDemo ? DEMO_BALANCE : inflowBalance) - staked;
}

export function useGreedyBalance(): number {
  const inflowBalance = useVgStore((state) => state.inflowBalance);
  return useGreedyGameStore((game) => spendableBalance(game, inflowBalance));
}
