/*
 * Turns the loaded list into what the footer under the packs needs. The sheet and the wallet's
 * page both use it, and differ here in the number of columns.
 */
import { RechargeListFooter } from '../frame/RechargeListFooter';
import type { RechargeList } from '../types';
import type { RechargeSurface } from './useRechargeSurface';

interface SurfaceFooterProps extends Pick<RechargeSurface, 'serverTimeOffset' | 'buy'> {
  list: RechargeList;
  numberOfColumns: number;
}

/** Buy, under the packs. */
export function SurfaceFooter({
  list,
  numberOfColumns,
  buy,
  serverTimeOffset,
}: SurfaceFooterProps) {
  // `viewMeta` may be missing; the theme and `hasRowButtons` then come out undefined, which counts
  // as no buttons.
  const { offersMeta: flashSale, viewMeta, isRechargeBlocked, rechargeBlockedMessage } = list;
  return (
    <RechargeListFooter
      serverTimeOffset={serverTimeOffset}
      flashSale={flashSale}
      newColorThemes={viewMeta?.newColorThemes}
      onRechargeClick={buy}
      // Cards have no room for a button.
      hasRowButtons={viewMeta?.listViewWithButton && numberOfColumns === 1}
      isRechargeBlocked={isRechargeBlocked}
      rechargeBlockedMessage={rechargeBlockedMessage}
    />
  );
}
