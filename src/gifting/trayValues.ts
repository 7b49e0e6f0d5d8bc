import { atom } from 'jotai';
import { setterOf } from '../app/screenValues';
import type { GiftData, SelectedGift } from './types';

// What the parts of the gift tray tell each other. The picker of live goals uses the same grid.

/** Starts empty each time a tray opens, also after one that had no chance to clean up. */
export const selectedGiftAtom = atom<SelectedGift | null>(null);
selectedGiftAtom.onMount = (set) => set(null);
export const setSelectedGiftAtom = setterOf(selectedGiftAtom);

/** The variant chosen for a themed gift; it is sent in the gift's place. */
export const selectedThemeGiftAtom = atom<GiftData | null>(null);

/** The locked gift that was tapped last, while its notice shows. */
export const selectedLockedGiftAtom = atom<GiftData | null>(null);
selectedLockedGiftAtom.onMount = (set) => set(null);

/** Goes with a gift on a short video. */
export const optionalCommentAtom = atom('');

/** The hint that a gift has themed variants. */
export const showThemeGiftsOnboardingAtom = atom(false);
export const setShowThemeGiftsOnboardingAtom = setterOf(showThemeGiftsOnboardingAtom);

/** The gift that the hint points to, by id and place in its list. Null when there is none in view. */
export const firstThemedGiftAtom = atom<{ giftId: string; index: number } | null>(null);
export const setFirstThemedGiftAtom = setterOf(firstThemedGiftAtom);
