import { useIsOpen } from '../../app/hooks/useIsOpen';
import { Toast } from '../../app/host/Toast';
import { useHistory, useLocation } from '../../app/router/Router';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { type KycState, openRoute } from '../kyc/kycSteps';
import { useCashoutStore } from '../kyc/store';

/** For presses that lead on to the money: through the open identity checks, or to the page itself. */
export function useCashoutRoad() {
  const openScreen = useOpenScreen();
  const isOpen = useIsOpen();
  const history = useHistory();
  const shown = useLocation();
  return {
    /**
     * How far the user has come. Whoever hasn't heard it from the server yet, or has heard of a
     * failure, asks now. Null when there is no way on, and the user knows it or has gone elsewhere.
     */
    async findStep(): Promise<KycState | null> {
      const { getRedeemStatus } = useCashoutStore.getState();
      if (!openRoute(useCashoutStore.getState())) await getRedeemStatus();
      // A payment may lie over the wallet by now, and would seem to have failed.
      if (!isOpen.current || history.location !== shown) return null;
      const step = useCashoutStore.getState();
      if (openRoute(step)) return step;
      Toast.show(translate('genericError'), Toast.SHORT);
      return null;
    },

    openStep: ({ redeemRoute, navigationData }: KycState) =>
      openScreen(redeemRoute, navigationData ?? undefined),
  };
}
