import { useVgStore } from '../../gifting/store';
import { sumOf } from './amounts';
import type { GreedyGameStoreApi } from './store';

/** Keeps the player's coins as the server tells them, whoever has asked. Yields what ends it. */
export function followCoins(store: GreedyGameStoreApi): () => void {
  /** The game whose bids the server had taken already when it was asked. */
  let takenIn: string | undefined;

  function ask() {
    const { gameState } = store.getState();
    const isTaken = gameState && gameState.phaseStatus !== 'BIDDING_PHASE';
    takenIn = isTaken ? gameState.gameId : undefined;
  }
  function take(balance: number) {
    const { gameId, biddings } = store.getState().biddingAmounts;
    store.setState({ coins: takenIn && takenIn === gameId ? balance + sumOf(biddings) : balance });
  }

  take(useVgStore.getState().inflowBalance);
  return useVgStore.subscribe((now, before) => {
    const isAsked = now.inflowFetchCancelToken !== before.inflowFetchCancelToken;
    if (isAsked && now.inflowFetchCancelToken) ask();
    const isTold = now.isInflowBalanceKnown && !before.isInflowBalanceKnown;
    if (isTold || now.inflowBalance !== before.inflowBalance) take(now.inflowBalance);
  });
}

/** A failure is reported where it happens, and the next phase asks again. */
export const countCoins = () =>
  useVgStore
    .getState()
    .getInflowBalance()
    .catch(() => {});
