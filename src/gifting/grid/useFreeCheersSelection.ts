import { useStore } from 'jotai';
import { useEffect } from 'react';
import { BANNER } from '../data/constants';
import { useVgStore } from '../data/store';
import type { GiftData, GiftingSheetCategory } from '../data/types';
import { trackAutoSelection } from '../selectionEvent';
import { selectedGiftAtom } from '../trayValues';
import type { Tray } from '../useTray';

/** The first gift that the coins pay for, by its place in the list; -1 when there is none. */
const firstAffordable = (gifts: GiftData[], coins: number) =>
  gifts.findIndex(({ giftId, inFlowCurrency = 0 }) => giftId !== BANNER && inFlowCurrency <= coins);

/** Whoever comes with coins to give away finds a gift selected. */
export function useFreeCheersSelection(
  { category, giftList, numOfBannersInGiftList }: GiftingSheetCategory,
  index: number,
  tray: Tray,
) {
  const values = useStore();
  const isBalanceKnown = useVgStore((state) => state.isInflowBalanceKnown);

  function select() {
    if (!tray.vgData.freeCheersEnabled || index !== 0) return;
    const place = firstAffordable(giftList, useVgStore.getState().inflowBalance);
    const gift = giftList[place];
    if (!gift) return;
    const selected = {
      ...gift,
      categoryName: category,
      categoryIndex: index,
      giftIndex: place - numOfBannersInGiftList,
    };
    values.set(selectedGiftAtom, selected);
    trackAutoSelection(selected, tray);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the page first shows
  useEffect(select, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: on the first visit there are no coins until then
  useEffect(() => {
    if (isBalanceKnown && !values.get(selectedGiftAtom)) select();
  }, [isBalanceKnown]);
}
