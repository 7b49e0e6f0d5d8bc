import { atom } from 'jotai';
import { freshAtom } from '../app/freshAtom';
import type { LevelTask } from './types';

/** A task in here opens its popup. */
export const selectedTaskAtom = freshAtom<LevelTask | null>(null);

// Whether the page may greet its user with the rewards of a new level. Closing the greeting clears both.

/** Set by each opening that shows no onboarding. */
export const showLevelUpPopupAtom = atom(false);

/** For the creator's page: set by each opening, and by each answer of the server. */
export const showCreatorLevelUpPopupAtom = freshAtom(true);
