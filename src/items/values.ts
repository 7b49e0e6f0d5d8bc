import { freshAtom } from '../app/freshAtom';
import type { GamificationReward, UserItemEntry } from './types';

// A record in one of these opens its popup, wherever it was written.

/** The reward that is shown by itself. */
export const selectedRewardAtom = freshAtom<GamificationReward | null>(null);

export interface BoosterToActivate extends UserItemEntry {
  /** Loads the list again that the booster stands in. */
  reload?: () => void;
  /** The summary of all items is out of date. */
  refreshSummary?: () => void;
}

/** The booster that the user is asked about. */
export const boosterActivatePopupAtom = freshAtom<BoosterToActivate | null>(null);
