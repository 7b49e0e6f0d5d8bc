import { createStore } from 'zustand';
import { sumOf, toBids } from './amounts';
import { sendBids } from './bids';
import { currentStep, type GreedyGameStore, type GreedyGameStoreApi } from './state';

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
