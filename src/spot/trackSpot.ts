import { EventModule } from '../app/analytics/EventModule';
import { SPOT_CAMPAIGN_EVENT_ID } from './constants';

/** Tells what the creator does with the insights of a spot; "" while none is shown. */
export function trackSpot(action: string | undefined, spotId: string, postId?: string) {
  EventModule.trackEvent({
    eventId: SPOT_CAMPAIGN_EVENT_ID,
    action,
    requestid: spotId,
    postid: postId ?? null,
  });
}
