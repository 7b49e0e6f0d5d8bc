import { useStore } from 'jotai';
import { useLayoutEffect } from 'react';
import { freshAtom } from '../../app/freshAtom';

// What a pager of tabs tells the rest of its screen. Whoever reads first starts at the first tab.

/** The tab in view, also while the pages still move. */
export const currentTabAtom = freshAtom(0);

/** The tab that the pages have come to rest on, or whose title was just pressed. */
export const currentTabMomentumEndAtom = freshAtom(0);

/** Puts both values on the page that the pager opens with, whatever another one left in them. */
export function useFirstTab(firstPage: number) {
  const values = useStore();
  useLayoutEffect(() => {
    const leave = [currentTabAtom, currentTabMomentumEndAtom].map((value) => {
      // Being their first reader, before a screen's own effects run: a later one resets nothing.
      const unsubscribe = values.sub(value, () => {});
      values.set(value, firstPage);
      return unsubscribe;
    });
    return () => {
      for (const unsubscribe of leave) unsubscribe();
    };
  }, [values, firstPage]);
}
