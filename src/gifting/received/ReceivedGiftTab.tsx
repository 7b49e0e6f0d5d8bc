/*
 * Puts a title and a refresh button above the list of received gifts. The button and the list work
 * on the same list store, which a Provider further up must supply, so a refresh here fills the
 * list below.
 */
import { Text, View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { translate } from '../../app/texts';
import { useStore } from '../../ui/lists/Provider';
import { RefreshButton } from '../../ui/RefreshButton';
import { tw } from '../../ui/tw';
import { ReceivedGiftsList } from './ReceivedGiftsList';
import { useReceivedGiftsEvent } from './useReceivedGiftsEvent';
import { type ReceivedGifts, useReceivedGiftsService } from './useReceivedGiftsService';

/** Stands in the streamer's own tray in place of the gifts to send. */
export function ReceivedGiftTab() {
  // Both the service for the refresh and the list get this id, so they ask about the same live
  // stream.
  const { livestreamId } = useLivestreamData();
  const { serviceWrapper } = useReceivedGiftsService(livestreamId);
  const fetchData = useStore((gifts: ReceivedGifts) => gifts.fetchData);
  // Undefined before the first answer, hence the optional reads below.
  const extra = useStore((gifts: ReceivedGifts) => gifts.extraData);
  useReceivedGiftsEvent('Gifting Tray Toggle');

  return (
    <View style={tw.style('flex-1')}>
      <View style={tw.style('between-h px-4 pb-2')}>
        <Text style={tw.style('titleBold')}>{translate('receivedGifts')}</Text>
        <RefreshButton resetLeaderBoard={() => fetchData({ service: serviceWrapper })} />
      </View>
      <ReceivedGiftsList
        liveStreamId={livestreamId}
        epochTimestamp={extra?.epochTimestamp}
        received_gifts_denominations={extra?.received_gifts_denominations}
      />
    </View>
  );
}
