import { countCoins } from '../../gifting/data/countCoins';
import { useVgStore } from '../../gifting/data/store';
import { sumOf } from './amounts';
import type { GreedyGameStoreApi } from './state';

/** Keeps the player's coins as the server tells them, whoever has asked. Yields what ends it. */
export function followCoins(store: GreedyGameStoreApi): () => void {
  /** The game whose bids the server had taken already when it was asked. */
  let takenIn: string | undefined;

  /** The same for this moment. */
  function takenNow() {
    const { gameState } = store.getState();
    return gameState && gameState.phaseStatus !== 'BIDDING_PHASE' ? gameState.gameId : undefined;
  }
  function take(balance: number) {
    const { gameId, biddings } = store.getState().biddingAmounts;
    store.setState({ coins: takenIn && takenIn === gameId ? balance + sumOf(biddings) : balance });
  }

  take(useVgStore.getState().inflowBalance);
  return useVgStore.subscribe((now, before) => {
    const isAsked = now.inflowFetchCancelToken !== before.inflowFetchCancelToken;
    if (isAsked && now.inflowFetchCancelToken) takenIn = takenNow();
    const isTold = now.isInflowBalanceKnown && !before.isInflowBalanceKnown;
    if (!isTold && now.inflowBalance === before.inflowBalance) return;
    // Told around the end of the bidding, it may count the bids or not.
    if (!takenIn && takenNow()) countCoins();
    else take(now.inflowBalance);
  });
}
