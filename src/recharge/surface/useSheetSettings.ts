/*
 * Gathers what a recharge sheet needs from the route state, the host's payment data, the
 * livestream and the referrer, in the form that the shared recharge surface takes. `isCovered` and
 * `askForNumber` are left out, so the surface counts as uncovered and its Buy never asks for a
 * number.
 */
import { useAtomValue } from 'jotai';
import { EventModule } from '../../app/analytics/EventModule';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { RoutesList } from '../../app/router/paths';
import { useLocation } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { baseComponentDataAtom } from '../../app/screenValues';
import type { SurfaceSettings } from './SurfaceSettings';
import { getMode, giftFields, priceOfGifts, type SheetRouteState } from './sheetRequest';

/** What the recharge sheet was opened for. */
export function useSheetSettings(): SurfaceSettings & { requiredBalance: number } {
  const routeState = useLocation<SheetRouteState | undefined>().state ?? {};
  const paymentData = useAtomValue(baseComponentDataAtom)?.paymentData ?? {};
  const { livestreamId } = useLivestreamData();
  const { referrer } = useReferrer();
  // The host's amount goes first, even when it is 0; the price of the gifts counts only when there
  // is none.
  const requiredBalance = paymentData.requiredAmount ?? priceOfGifts(routeState);

  return {
    requiredBalance,
    isBottomSheet: true,
    commonBodyData: paymentData.commonBodyData,
    paymentPath: RoutesList.BOTTOMSHEET_PAYMENT,
    // Called at the payment step; its fields are added to the payment's route state.
    toPay: () => ({
      referrerSource: routeState.referrerSource,
      mode: getMode(paymentData, routeState, referrer),
    }),
    trackOpening: EventModule.trackLivestreamEvents,
    openingFields: {
      ...giftFields(routeState),
      required_cheers_balance: requiredBalance || null,
      livestreamId,
    },
  };
}
