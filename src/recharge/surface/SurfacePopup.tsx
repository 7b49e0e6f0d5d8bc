import { RechargeJourneyPopup } from '../journey/RechargeJourneyPopup';
import type { RechargeSurface } from './useRechargeSurface';

/** Asks to stay. Lies over the whole surface, so that a tap anywhere beside it only hides it. */
export function SurfacePopup({ list, buy, popup }: RechargeSurface) {
  if (!list) return null;
  return (
    <RechargeJourneyPopup {...popup} onRechargeClick={buy} isFlashSale={Boolean(list.offersMeta)} />
  );
}
