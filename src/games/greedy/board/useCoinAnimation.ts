import { Vibration } from 'react-native';
import { Toast } from '../../../app/host/Toast';
import { useVgStore } from '../../../gifting/data/store';
import { spendableBalance } from '../balance';
import { greedyDocument } from '../document';
import { useShowing } from '../showing';
import { useGreedyGameTrackingEvent } from '../tracking';
import { addStep, type BidStep, subtractStep } from './bidding';
import { flyCoins } from './coinFlight';

/**
 * Puts coins on foods and takes them back. Players tap fast, and with both thumbs: each press counts,
 * and goes by what the store holds after the one before it, whatever has been drawn by then.
 */
export function useCoinAnimation() {
  const { store, board, sounds } = useShowing();
  const { trackUserAction, trackUserItemAction } = useGreedyGameTrackingEvent();

  function chooseChip(amount: number) {
    sounds.playFromStart('AMOUNT_TAP');
    store.setState({ selectedAmount: amount });
  }

  /** Whatever isn't a bid or a chip. */
  function refuse(kind: BidStep['kind']) {
    if (kind === 'none') return;
    Vibration.vibrate();
    if (kind === 'choose food first') Toast.show('Please select item', Toast.SHORT);
    if (kind === 'limit reached') Toast.show(greedyDocument().maxLimitToast, Toast.SHORT);
    if (kind === 'too few coins') askForCoins();
  }

  function askForCoins() {
    const { isInflowBalanceKnown, inflowFetchCancelToken, getInflowBalance } =
      useVgStore.getState();
    const isDemo = store.getState().gameState?.isStepWiseOnboardingEnabled;
    if (isDemo || isInflowBalanceKnown) store.setState({ isBalanceLow: true });
    // Their coins may just not have been counted yet.
    else if (!inflowFetchCancelToken) getInflowBalance().catch(() => {});
  }

  return {
    /** With a food its own bid grows, else that of the selected food. */
    addAmount(amount?: number, itemId?: string) {
      const game = store.getState();
      const step = addStep(game, spendableBalance(game), { amount, itemId });
      if (step.kind === 'choose chip') return chooseChip(step.amount);
      if (step.kind !== 'bid') return refuse(step.kind);

      const { item, chip, bid } = step;
      const action = itemId ? 'multiplierAdd' : 'plusIcon';
      trackUserItemAction({ action, item, bidAdjusted: chip, finalBid: bid });
      sounds.playFromStart('CHEERS_ADDED');
      flyCoins(board, chip, game.gameState?.items?.indexOf(item) ?? 0);
      game.setBiddingAmount(item.itemId, bid);
    },

    subtractAmount(amount?: number) {
      const game = store.getState();
      const step = subtractStep(game, { amount });
      if (step.kind === 'choose chip') {
        trackUserAction('selectCheersAmount');
        return chooseChip(step.amount);
      }
      if (step.kind !== 'bid') return refuse(step.kind);

      const { item, chip, bid } = step;
      sounds.playFromStart('CHEERS_DEDUCTED');
      game.setBiddingAmount(item.itemId, bid);
      trackUserItemAction({ action: 'subtractIcon', item, bidAdjusted: chip, finalBid: bid });
    },
  };
}
