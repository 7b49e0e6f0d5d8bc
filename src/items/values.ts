import { atom } from 'jotai';
import { freshAtom } from '../app/freshAtom';
import type { GamificationReward, UserItemEntry } from './types';

// A record in one of these opens its popup, wherever it was written.

/** The reward that is shown by itself. */
export const selectedRewardAtom = freshAtom<GamificationReward | null>(null);

/** A booster, and whom it concerns that it has started or ended. */
export interface Booster extends UserItemEntry {
  /** Loads the list again that the booster stands in. */
  reload: () => void;
  /** The summary of all items is out of date. */
  refreshSummary: () => void;
}

/** The booster that the user is asked about. */
export const boosterActivatePopupAtom = freshAtom<Booster | null>(null);

/** The boosters in use, by the tab that holds them. A tab takes its own along when it goes. */
export const runningBoostersAtom = atom<Record<string, readonly Booster[]>>({});
