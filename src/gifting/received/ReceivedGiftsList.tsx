/*
 * Joins the paged list to the row that draws a gift. The service for the live stream brings the
 * records, and each record's fields are renamed to the props of Gift. The clock and the display
 * flag come from the parent, as they belong to the whole answer and not to a record.
 */
import { useCallback } from 'react';
import { translate } from '../../app/texts';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import type { ReceivedGiftRecord } from '../data/types';
import { Gift } from './Gift';
import { type ReceivedGiftsExtra, useReceivedGiftsService } from './useReceivedGiftsService';

interface ReceivedGiftsListProps
  extends Partial<Pick<ReceivedGiftsExtra, 'epochTimestamp' | 'received_gifts_denominations'>> {
  liveStreamId: string;
}

/** The gifts in the nearest list store, newest first. */
export function ReceivedGiftsList({
  liveStreamId,
  epochTimestamp,
  received_gifts_denominations,
}: ReceivedGiftsListProps) {
  const { serviceWrapper } = useReceivedGiftsService(liveStreamId);

  // Changes only with the clock or the flag, the two outside values that the rows depend on.
  const renderItem = useCallback(
    ({ item }: { item: ReceivedGiftRecord }) => (
      <Gift
        avatar_url={item.profilePic}
        userName={item.senderHandle}
        giftThumb={item.giftThumb}
        giftName={item.giftName}
        outFlowCurrency={item.outFlowCurrency}
        quantity={item.quantity}
        totalGifted={item.totalGifted}
        time={item.timestamp}
        epochTimestamp={epochTimestamp}
        received_gifts_denominations={received_gifts_denominations}
      />
    ),
    [epochTimestamp, received_gifts_denominations],
  );

  // The same gift can come many times, so its place is added to the key: a Rose at place 4 is
  // Rose_4.
  return (
    <InfiniteList
      service={serviceWrapper}
      renderItem={renderItem}
      getItemKey={({ giftName }, position) => `${giftName}_${position}`}
      noDataText={translate('noReceivedGiftsText')}
    />
  );
}
