/*
 * Binds the livestream, the host and the referrer of the current render to one sender for each
 * action, all under the same event id.
 */
import { EventModule } from '../../app/analytics/EventModule';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';

const STORE_ACTION = 1414472802;

/** Tells how people use the store. */
export function useZubiStoreEvents() {
  const { livestreamId, hostId } = useLivestreamData();
  const { referrer } = useReferrer();

  // The ids are fixed at render: ZubiStore's effect runs once, so its close event reports those of
  // the first render.
  const sender = (action: string) => () =>
    EventModule.trackLivestreamEvents({
      eventId: STORE_ACTION,
      livestreamId,
      hostId,
      action,
      referrerComponent: referrer,
    });
  return {
    fireStoreOpenEvent: sender('Store Open'),
    fireStoreCloseEvent: sender('Close Store'),
    fireClickBuyEvent: sender('Tap on Buy'),
    fireStoreItemPurchaseEvent: sender('Confirm Purchase'),
  };
}
