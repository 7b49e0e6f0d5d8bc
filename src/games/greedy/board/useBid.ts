import { useGreedyGameStore } from '../showing';

/** What the player has put on a food. */
export const useBid = (itemId: string) =>
  useGreedyGameStore(({ biddingAmounts }) => biddingAmounts.biddings[itemId] ?? 0);
