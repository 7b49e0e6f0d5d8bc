import { useEffect } from 'react';
import { playDraw } from '../board/draw';
import { useGreedyGameStore, useShowing } from '../showing';
import { currentStep } from '../state';
import { drawnPlace } from './showableSteps';

/** How long the highlight walks at least. */
const SUSPENSE = 4000;

/** Plays the draw where the demo shows one, and goes on to the live game after the last step. */
export function useDemo() {
  const showing = useShowing();
  const { store } = showing;
  const step = useGreedyGameStore(({ gameState }) => currentStep(gameState));
  const isOver = useGreedyGameStore(
    ({ gameState }) => gameState?.isStepWiseOnboardingEnabled && !currentStep(gameState),
  );

  useEffect(() => {
    if (isOver) store.getState().refetchState();
  }, [isOver, store]);

  useEffect(() => {
    if (step?.type !== 'ANIMATION') return;
    const drawnAt = Date.now() + SUSPENSE;
    return playDraw(showing, {
      count: store.getState().gameState?.items?.length ?? 0,
      isWinner: (place) => place === drawnPlace(step) && Date.now() >= drawnAt,
      onEnd: () => store.getState().incrementOnboardingStep('ANIMATION'),
    });
  }, [step, showing, store]);
}
