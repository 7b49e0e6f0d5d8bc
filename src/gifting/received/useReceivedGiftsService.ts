import { useCallback } from 'react';
import type { ListStore, ListStorePage, ListStoreRequest } from '../../ui/lists/listStore';
import { VgService } from '../data/service';
import type { ReceivedGiftRecord, ReceivedGiftsData } from '../data/types';

/** What comes with each page of received gifts, for whatever stands around the list. */
export interface ReceivedGiftsExtra extends Omit<ReceivedGiftsData, 'offset' | 'giftHistory'> {
  epochTimestamp: number;
}

/** The list store that holds them. */
export type ReceivedGifts = ListStore<ReceivedGiftRecord, ReceivedGiftsExtra>;

/** Loads the gifts received in a live stream, page by page. */
export function useReceivedGiftsService(livestreamId: string) {
  const serviceWrapper = useCallback(
    async function receivedGifts({
      offset,
    }: ListStoreRequest): Promise<ListStorePage<ReceivedGiftRecord, ReceivedGiftsExtra>> {
      const { data, epochTimestamp } = await VgService.getReceivedGiftsData(offset, livestreamId);
      const { offset: nextOffset, giftHistory, ...extra } = data;
      return { data: giftHistory, offset: nextOffset, extraData: { ...extra, epochTimestamp } };
    },
    [livestreamId],
  );
  return { serviceWrapper };
}
