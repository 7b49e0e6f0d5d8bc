import { useEffect, useState } from 'react';
import { useParams } from '../../app/router/Router';
import { FLASH_SALE } from '../constants';
import { useVgStore } from '../store';
import type { Tray } from '../tile/useTray';
import type { GiftingSheetCategory } from '../types';

/** Gives the function that asks for a category's next gifts. */
export function useNextPage(
  { category, pageNo }: GiftingSheetCategory,
  index: number,
  { vgData }: Tray,
) {
  const { giftId } = useParams();
  const [isWanted, setIsWanted] = useState(false);
  // Only one page is on its way at a time. A list too short to scroll would never ask again.
  const isBusy = useVgStore((state) => isWanted && state.fetchMoreLoading);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once for each wish
  useEffect(() => {
    if (!isWanted || isBusy) return;
    setIsWanted(false);
    useVgStore.getState().fetchMoreGiftingSheetData({
      liveStreamId: vgData.livestreamId,
      index,
      category,
      pageNo,
      isFeedVg: vgData.isFeedVg,
      preSelectedGiftId: giftId,
    });
  }, [isWanted, isBusy]);

  return () => setIsWanted(pageNo !== -1 && category !== FLASH_SALE);
}
