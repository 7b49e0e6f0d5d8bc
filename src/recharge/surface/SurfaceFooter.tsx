import { RechargeListFooter } from '../frame/RechargeListFooter';
import { RechargeJourneyPopup } from '../journey/RechargeJourneyPopup';
import type { RechargeList } from '../types';
import type { RechargeSurface } from './useRechargeSurface';

interface SurfaceFooterProps
  extends Pick<RechargeSurface, 'serverTimeOffset' | 'reload' | 'buy' | 'popup'> {
  list: RechargeList;
  numberOfColumns: number;
}

/** Buy, under the packs, and the offer to stay for who leaves without. */
export function SurfaceFooter({
  list,
  numberOfColumns,
  buy,
  popup,
  ...countdown
}: SurfaceFooterProps) {
  const { offersMeta: flashSale, viewMeta, isRechargeBlocked, rechargeBlockedMessage } = list;
  return (
    <>
      <RechargeListFooter
        {...countdown}
        flashSale={flashSale}
        newColorThemes={viewMeta?.newColorThemes}
        onRechargeClick={buy}
        // Cards have no room for a button.
        hasRowButtons={viewMeta?.listViewWithButton && numberOfColumns === 1}
        isRechargeBlocked={isRechargeBlocked}
        rechargeBlockedMessage={rechargeBlockedMessage}
      />
      <RechargeJourneyPopup {...popup} onRechargeClick={buy} isFlashSale={Boolean(flashSale)} />
    </>
  );
}
