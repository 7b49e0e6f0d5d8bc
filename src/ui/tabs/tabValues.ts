import { atom, useStore } from 'jotai';
import { useLayoutEffect } from 'react';
import { freshAtom } from '../../app/freshAtom';

// What a pager of tabs tells the rest of its screen. Whoever reads first starts at the first tab.

/** The tab in view, also while the pages still move. */
export const currentTabAtom = freshAtom(0);

/** The tab that the pages have come to rest on, or whose title was just pressed. */
export const currentTabMomentumEndAtom = freshAtom(0);

/** How many pagers of tabs stand. */
const pagersAtom = atom(0);

/**
 * Puts both values on the page that the pager opens with, whatever an earlier one has left in them.
 * While another pager still stands, they are that one's.
 */
export function useFirstTab(firstPage: number) {
  const values = useStore();
  useLayoutEffect(() => {
    const isAlone = values.get(pagersAtom) === 0;
    values.set(pagersAtom, (count) => count + 1);
    const leave = [currentTabAtom, currentTabMomentumEndAtom].map((value) => {
      // Being their first reader, before a screen's own effects run: a later one resets nothing.
      const unsubscribe = values.sub(value, () => {});
      if (isAlone) values.set(value, firstPage);
      return unsubscribe;
    });
    return () => {
      values.set(pagersAtom, (count) => count - 1);
      for (const unsubscribe of leave) unsubscribe();
    };
  }, [values, firstPage]);
}
