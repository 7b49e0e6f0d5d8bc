import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import type { ColorToken } from '../../ui/theme';
import { firstThemedGiftAtom, selectedGiftAtom, showThemeGiftsOnboardingAtom } from '../trayValues';

/** Why a tile stands out among the others. */
export type TileMark = 'hinted' | 'selected' | 'none';

/** Each tile follows its own mark, so that a choice among hundreds draws two of them again. */
export function useTileMark(giftId: string): TileMark {
  const mark = useMemo(
    () =>
      atom((get): TileMark => {
        const isSelected = get(selectedGiftAtom)?.giftId === giftId;
        const isHinted =
          get(showThemeGiftsOnboardingAtom) && get(firstThemedGiftAtom)?.giftId === giftId;
        if (isHinted) return 'hinted';
        return isSelected ? 'selected' : 'none';
      }),
    [giftId],
  );
  return useAtomValue(mark);
}

interface Tile {
  isOnSale: boolean;
  isLiveGoalsSelectGift: boolean;
}

export function borderColor(mark: TileMark, tile: Tile): ColorToken {
  if (mark === 'none') return tile.isLiveGoalsSelectGift ? 'transparent' : 'black';
  const isBright = mark === 'hinted' || tile.isOnSale || tile.isLiveGoalsSelectGift;
  return isBright ? 'banner' : 'disabled';
}
