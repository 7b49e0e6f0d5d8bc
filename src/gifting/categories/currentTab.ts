import { atom } from 'jotai';
import { setterOf } from '../../app/screenValues';

/** The category in view, by its place in the tray. */
export const currentTab = atom(0);
export const setSelectedTabAtom = setterOf(currentTab);
