import { useRef } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { RoutesList } from '../../app/router/paths';
import { useLocation } from '../../app/router/Router';
import { PaymentScreenMode } from '../enums';
import type { SurfaceSettings } from './SurfaceSettings';
import { giftFields, priceOfGifts, type SheetRouteState } from './sheetRequest';

interface WalletRouteState extends Pick<SheetRouteState, 'giftData' | 'count'> {
  /** Coins that are wanted for something else than gifts. */
  requiredBalance?: number;
}

/** What the wallet's recharge page was opened for. */
export function useWalletSettings(isCovered: boolean) {
  const { state } = useLocation<WalletRouteState | undefined>();
  // What lies over the page has a route state of its own.
  const own = useRef<WalletRouteState>({});
  if (!isCovered) own.current = state ?? {};
  const requiredAmount = priceOfGifts(own.current);
  const { livestreamId } = useLivestreamData();

  const settings: SurfaceSettings = {
    isBottomSheet: false,
    isCovered,
    paymentPath: RoutesList.FULLSCREEN_WALLET_CHEERS_PAYMENT_SELECTION,
    toPay: ({ paymentOnboardingMeta }) => ({
      mode: PaymentScreenMode.WALLET,
      paymentOnboardingMeta,
    }),
    trackOpening: EventModule.trackEvent,
    // This event has never told of gifts, but its readers expect the fields.
    openingFields: {
      ...giftFields({}),
      required_balance: null,
      livestreamId: isAndroid ? null : livestreamId,
    },
  };
  return {
    settings,
    requiredAmount,
    requiredBalance: requiredAmount || own.current.requiredBalance,
  };
}
