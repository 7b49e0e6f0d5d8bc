import { PlanType } from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';

/** A tap on the way to the document. Only the Blue plan asks for one. */
export const trackIdClick = (ItemsClicked: string) =>
  trackZubiPremiumClickEvents({
    ItemsClicked,
    referrer: EVENTS_NAME.ID_REFERRER,
    planType: PlanType.BLUE,
  });
