/*
 * Lets the host choose how many of the selected gift the goal asks for, and passes the goal on.
 * The gift comes from a shared atom, the choices from the host app's data through targetChoices,
 * and the chosen number stays in this footer. Done goes through useSetGoal, which refuses a
 * missing number, then tracks, hands over and closes, in that order.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { EventModule } from '../../../app/analytics/EventModule';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useVgData } from '../../../app/hooks/useVgData';
import { LivestreamModule } from '../../../app/host/LivestreamModule';
import { Toast } from '../../../app/host/Toast';
import { useReferrer } from '../../../app/router/referrer';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../../app/screenValues';
import { translate } from '../../../app/texts';
import { giftPrice } from '../../../gifting/data/prices';
import type { GiftData } from '../../../gifting/data/types';
import { selectedGiftAtom } from '../../../gifting/trayValues';
import { Button } from '../../../ui/Button';
import { tw } from '../../../ui/tw';
import { TargetChip } from './TargetChip';
import { targetChoices } from './targetChoices';

/** A gift without a slab can't be asked for. */
export function LiveGoalsGiftSelectionFooter() {
  const gift = useAtomValue(selectedGiftAtom);
  // Also covers the time before any gift is selected.
  if (!gift?.slab) return null;
  // Another gift asks for a choice of its own.
  return <TargetFooter key={gift.giftId} gift={gift} slab={gift.slab} />;
}

function TargetFooter({ gift, slab }: { gift: GiftData; slab: string }) {
  // Undefined when there is no screen data; targetChoices then offers its usual numbers.
  const config = useAtomValue(baseComponentDataAtom)?.slabQuantityConfig;
  // Null until a chip is pressed. The key on this component brings it back to null with another
  // gift.
  const [target, setTarget] = useState<number | null>(null);
  const setGoal = useSetGoal(gift);
  // Done only looks faded without a target. It still takes the press, since that press is what
  // brings up the message.
  return (
    <View style={tw.style('border-t border-white/10 py-3 gap-3')}>
      <Text style={tw.style('subHeadBold px-4')}>Select the Target</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={tw.style('px-4 gap-2')}
        style={tw.style('grow-0')}
      >
        {targetChoices(slab, config).map((choice) => (
          <TargetChip
            key={choice}
            quantity={choice}
            isChosen={choice === target}
            onPress={() => setTarget(choice)}
          />
        ))}
      </ScrollView>
      <Button
        text={translate('done')}
        onClick={() => setGoal(target)}
        style={['mx-4', !target && 'opacity-50']}
      />
    </View>
  );
}

/** Hands the goal over to the host app, which starts it with the live stream. */
function useSetGoal(gift: GiftData) {
  const { livestreamId, hostId } = useVgData();
  const { referrer } = useReferrer();
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  return useOneAtATime((target: number | null) => {
    // Catches null, and also 0 or NaN, which numbers made from the host app's data could be.
    if (!target) {
      Toast.show('Please select target quantity', Toast.SHORT);
      // The sheet stays open and no event is sent, so the host can still choose.
      return;
    }
    EventModule.trackLivestreamEvents({
      eventId: 1306199849,
      livestreamId,
      hostId,
      action: 'Choose Gift',
      referrerComponent: referrer,
    });
    // The picture and the name may be missing, and empty texts then take their place.
    const { giftId, thumb = '', giftName = '' } = gift;
    // Goes out before the close, and the price is worked out at the press, not when the gift was
    // selected.
    LivestreamModule.setLivestreamLiveGoalsGift(giftId, thumb, giftName, target, giftPrice(gift));
    closeAction();
  });
}
