import { useAtomValue } from 'jotai';
import { EventModule } from '../app/analytics/EventModule';
import { useLivestreamData } from '../app/hooks/useLivestreamData';
import { baseComponentDataAtom } from '../app/screenValues';
import { getUserId } from '../app/user/identity';

const STORE_FUNNEL = 2118521294;

export interface FunnelStep {
  currentScreen: 'LiveStream' | 'LevelsLandingPage';
  nudgeType: string;
  storeItemType: 'Express Pass' | 'Entry Effect';
  action: 'NudgeShown' | 'CheckoutScreenTriggered' | 'CheckoutScreenShown' | 'PaymentInitiated';
  storeItemId?: string;
  /** Ties the steps of one way to a purchase together. */
  storeFunnelId?: string;
}

export const newStoreFunnelId = () => `${getUserId()}_${Date.now()}`;

/** Tells how far a viewer goes on the way to buying an item. */
export function useStoreFunnel() {
  const visit = useAtomValue(baseComponentDataAtom)?.liveExploreData;
  const { livestreamId, hostId, isHost } = useLivestreamData();

  return (step: FunnelStep) =>
    EventModule.trackEvent({
      eventId: STORE_FUNNEL,
      ...step,
      livestreamId,
      hostId,
      userRole: isHost ? 'host' : 'viewer',
      networkType: visit?.networkType || '',
      liveSessionId: visit?.liveSessionId || '',
    });
}
