import { isToolTipVisible } from '../../ui/tooltips/toolTipRecords';
import { showableSteps } from './demo/showableSteps';
import type { GreedyDocument } from './document';
import type { GameRoundRecord, OnboardingStep } from './types';

const DAY = 86_400_000;

/** What stands between the player and the game when they open it. */
export interface Opening {
  /** Of the demo; none without it. */
  steps: OnboardingStep[];
  hasBanner: boolean;
}

export const NOTHING: Opening = { steps: [], hasBanner: false };

/** Each phone sees the demo once, or whenever a link asks for it, and the banner a few times. */
export async function chooseOpening(
  game: GameRoundRecord,
  { onboardingSteps }: GreedyDocument,
  isDemoWanted: boolean,
): Promise<Opening> {
  const steps = showableSteps(onboardingSteps, game);
  if (steps.length) {
    // Asked in any case: who comes by a link needs no second demo.
    const isNewcomer = await isDue('greedy-game-faq', 1);
    if (isNewcomer || isDemoWanted) return { steps, hasBanner: false };
  }
  return { steps: [], hasBanner: await isDue('greedy-game-purchase-banner', 3, DAY) };
}

/** A full storage must not keep anybody from the game. */
const isDue = (...hint: Parameters<typeof isToolTipVisible>) =>
  isToolTipVisible(...hint).catch(() => false);
