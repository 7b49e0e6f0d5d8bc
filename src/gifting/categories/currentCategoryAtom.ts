import { atom } from 'jotai';

/** The category in view, by its place in the tray. */
export const currentCategoryAtom = atom(0);
