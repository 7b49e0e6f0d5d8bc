import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';

const RECEIVED_GIFTS_SHOWN = 777;

/** Tells that the streamer looks at the received gifts, and from where they came. */
export function useReceivedGiftsEvent(referrer: string) {
  const { livestreamId, iosEventData } = useLivestreamData();
  useEventOnMount(() =>
    EventModule.trackLivestreamEvents({
      eventId: RECEIVED_GIFTS_SHOWN,
      referrer_component: referrer,
      livestreamId,
      ...(!isAndroid && iosEventData),
      user_role: iosEventData.user_role,
    }),
  );
}
