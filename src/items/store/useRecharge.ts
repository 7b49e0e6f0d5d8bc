/*
 * Picks the route of the coin sale by how the store itself was opened: a full-screen store leads
 * to the wallet page, a sheet to the recharge sheet. The returned function opens it.
 */
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import type { SheetRouteState } from '../../recharge/surface/sheetRequest';
import type { StoreOffer } from './types';
import { useIsFullScreenStore } from './useIsFullScreenStore';

/** Sells the coins that are missing for an item. */
export function useRecharge() {
  const { isFullScreen } = useIsFullScreenStore();
  const openScreen = useOpenScreen();
  const { FULLSCREEN_WALLET_CHEERS, BOTTOMSHEET_RECHARGE_LIST } = RoutesList;
  const path = screenPath(isFullScreen ? FULLSCREEN_WALLET_CHEERS : BOTTOMSHEET_RECHARGE_LIST);

  // The item travels as route state and not in the path, which carries just the referrer.
  return (giftData: StoreOffer) =>
    openScreen(path + addReferrer('Insufficient Balance - Store'), {
      giftData,
      count: 1,
    } satisfies SheetRouteState);
}
