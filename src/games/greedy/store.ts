/*
 * Holds the state of one showing of the game and the actions that change it. A tap changes
 * `biddings` at once and leaves the rest to `sendBids`; what the server holds comes in through
 * `setBids`, which overwrites both sets.
 */
import { createStore } from 'zustand';
import { getUserId } from '../../app/user/identity';
import { sumOf, toBids } from './amounts';
import { sendBids } from './sendBids';
import { currentStep, type GreedyGameStore, type GreedyGameStoreApi } from './state';

export const createGreedyGameStore = (): GreedyGameStoreApi =>
  createStore<GreedyGameStore>((set, get, store) => ({
    userId: getUserId(),
    gameState: null,
    gameResultState: null,
    biddingAmounts: { biddings: {}, successfulBiddings: {} },
    bidsOnTheirWay: null,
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
      // Builds a new object, since `sendBids` compares sets by identity and would miss a change in
      // place. With an amount of 0 the item stays without an entry.
      const { [itemId]: _, ...biddings } = biddingAmounts.biddings;
      if (amount) biddings[itemId] = amount;
      set({ biddingAmounts: { ...biddingAmounts, biddings } });
      sendBids(store);
    },

    setBids(bids, gameId) {
      const { biddingAmounts: last, coins } = get();
      const biddings = toBids(bids);
      // The server has taken what was bid in the last game, long before it tells the new balance.
      const isOver = last.gameId && gameId !== last.gameId;
      // With 500 coins and bids of 30 and 20, another game's id leaves 450, the same id 500. Both
      // sets are one object, so `sendBids` finds nothing to send.
      set({
        biddingAmounts: { gameId, biddings, successfulBiddings: biddings },
        bidsOnTheirWay: null,
        coins: isOver ? coins - sumOf(last.biddings) : coins,
      });
    },

    resetBid: (gameId) => get().setBids([], gameId),

    incrementOnboardingStep(type) {
      const { gameState } = get();
      if (!gameState?.isStepWiseOnboardingEnabled) return;
      // A call with 'ITEM' during an 'AMOUNT' step moves nothing.
      if (type && currentStep(gameState)?.type !== type) return;
      set({ gameState: { ...gameState, stepNo: gameState.stepNo + 1 } });
    },
  }));
