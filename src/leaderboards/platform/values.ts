import { atom, getDefaultStore } from 'jotai';
import type { LeaderboardLook, LeaderboardRecord } from '../types';

/** When the places were last worked out, in milliseconds. Until a board tells, as good as now. */
export const lastUpdatedAtAtom = atom(Date.now());

/** Whether the boards of short videos count the gifts of live streams, too. */
export const includeLiveDataAtom = atom(false);

/** The place of the sub-category that was last chosen on a tab, by the tab's title. */
export const selectedSubCategoryIndexAtom = atom<Record<string, number | undefined>>({});

/** For the three above: they stay as they are while the module runs, whichever root view comes next. */
export const lasting = { store: getDefaultStore() };

export interface StickyFooterData {
  viewerInfo: LeaderboardRecord;
  leaderboardTab: LeaderboardLook;
}

/** The viewer's own row on the board in view. Null where it stands in sight anyway, or nowhere. */
export const stickyFooterDataAtom = atom<StickyFooterData | null>(null);
