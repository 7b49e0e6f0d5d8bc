/*
 * Sends one analytics event when the offer mounts, made up of the coin balance, the room and what
 * the recharge config adds.
 */
import { useStore } from 'jotai';
import { EventModule } from '../../app/analytics/EventModule';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useVgStore } from '../../gifting/data/store';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { bannerField, bonusFields, roomFields } from '../eventFields';
import { gamificationRechargeConfigDataAtom } from '../values';

/** For analytics the welcome pack is one more list of coin packs. */
export function useOfferShownEvent(referrer: string) {
  // This is the store itself and not a subscription: the config is read when the event is sent,
  // and later changes to it cause no new render here.
  const values = useStore();
  const room = useLivestreamData();

  useEventOnMount(() => {
    const config = values.get(gamificationRechargeConfigDataAtom);
    EventModule.trackWhereItHappens(room, {
      eventId: 780,
      cheers_balance: useVgStore.getState().inflowBalance,
      livestreamId: room.livestreamId,
      referrer_component:
        referrer === 'Quick Gifts Offer Banner' ? 'Welcome Pack Quick Gifts' : referrer,
      ...bonusFields(config),
      ...bannerField(config),
      ...roomFields(room),
    });
  });
}
