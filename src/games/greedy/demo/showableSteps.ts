import type { GameRoundRecord, OnboardingStep } from '../types';

/** The food that wins the draw of the demo. */
export const drawnPlace = ({ index }: { index?: number }) => index || 3;

/** Those that this game has something for: a newcomer could not get past the others. */
export const showableSteps = (
  steps: OnboardingStep[],
  { items = [], bidAmount = [] }: Pick<GameRoundRecord, 'items' | 'bidAmount'>,
) => {
  const places = [...items.keys()];
  return steps.filter((step) => {
    switch (step.type) {
      case 'AMOUNT':
        return bidAmount.includes(step.amount);
      case 'ITEM':
        return places.includes(step.index);
      case 'ANIMATION':
        return places.includes(drawnPlace(step));
      case 'TIMER':
        return items.length > 0;
      case 'BANNER':
        return true;
      default:
        return false;
    }
  });
};
