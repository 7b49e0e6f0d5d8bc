/*
 * Builds the press handler of one food, which reads the stores at the moment of the press, not at
 * the last drawing. The demo's step, the login and the bidding phase are checked in that order.
 */
import { useUserStore } from '../../../app/user/userStore';
import { useShowing } from '../showing';
import { currentStep } from '../state';
import type { GameItem } from '../types';
import { useCoinAnimation } from './useCoinAnimation';

/** A press on a food selects it and puts the chosen chip on it. */
export function useItemPress(item: GameItem, place: number, askToLogIn: () => void) {
  const { store } = useShowing();
  const { addAmount } = useCoinAnimation();

  return () => {
    const { gameState, incrementOnboardingStep } = store.getState();
    if (gameState?.isStepWiseOnboardingEnabled) {
      const step = currentStep(gameState);
      // While the demo waits for food 3, a press on food 2 does nothing.
      if (step?.type !== 'ITEM' || step.index !== place) return;
      incrementOnboardingStep();
    }
    if (!useUserStore.getState().userData?.isLoggedIn) return askToLogIn();
    if (gameState?.phaseStatus !== 'BIDDING_PHASE') return;
    // Must come before addAmount, which reads the store again.
    store.setState({ selectedMultiplier: item });
    addAmount(undefined, item.itemId);
  };
}
