import { useEffect, useState } from 'react';
import { useParams } from '../../app/router/Router';
import { hasMoreGifts } from '../data/giftPages';
import { useVgStore } from '../data/store';
import type { GiftingSheetCategory } from '../data/types';
import type { Tray } from '../useTray';

/** Gives the function that asks for a category's next gifts. */
export function useNextPage(item: GiftingSheetCategory, index: number, { vgData }: Tray) {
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
      category: item.category,
      pageNo: item.pageNo,
      isFeedVg: vgData.isFeedVg,
      preSelectedGiftId: giftId,
    });
  }, [isWanted, isBusy]);

  return () => setIsWanted(hasMoreGifts(item));
}
