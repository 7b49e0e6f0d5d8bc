import { useEffect, useEffectEvent } from 'react';
import { type FunnelStep, useStoreFunnel } from '../useStoreFunnel';

/** Where a pass is offered, as its events and its purchase tell it. */
export type PassOffer = Omit<FunnelStep, 'storeItemType' | 'action'>;

export const offerOnLevelsPage = (storeItemId?: string, storeFunnelId?: string): PassOffer => ({
  currentScreen: 'LevelsLandingPage',
  nudgeType: 'Levels Landing Page Current Level Section',
  storeItemId,
  storeFunnelId,
});

/** Tells how far a viewer goes on the way to a pass. To see the caller is the first step. */
export function usePassFunnel(offer: PassOffer, firstStep: FunnelStep['action']) {
  const track = useStoreFunnel();
  const trackPass = (action: FunnelStep['action']) =>
    track({ ...offer, storeItemType: 'Express Pass', action });

  const tellShown = useEffectEvent(() => trackPass(firstStep));
  useEffect(() => tellShown(), []);
  return trackPass;
}
