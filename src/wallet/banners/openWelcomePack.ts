import type { MemoryHistory } from '../../app/router/history';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { PaymentScreenMode, PaymentSourceScreen } from '../../recharge/enums';
import type { PaymentRouteState } from '../../recharge/PaymentRouteState';
import type { WelcomePackRouteState } from '../../recharge/types';

/** Shows the welcome pack over the wallet's recharge page, and its payment there too. */
export function openWelcomePack(history: MemoryHistory) {
  const state: WelcomePackRouteState = {
    mode: PaymentScreenMode.WALLET,
    handleEmptyArea: history.goBack,
    handleWelcomePackPayClick({ isGIAPEnabled, availablePaymentOptions: payment }) {
      history.replace(
        screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS_PAYMENT_SELECTION) +
          addReferrer('Welcome Pack'),
        {
          isGIAPEnabled,
          paymentOptions: Array.isArray(payment) ? payment : [],
          sourceScreen: PaymentSourceScreen.WELCOME_PACK,
          mode: PaymentScreenMode.WALLET,
        } satisfies PaymentRouteState,
      );
    },
  };
  history.push(
    screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS_WELCOME_PACK) +
      addReferrer('Welcome Pack Wallet'),
    state,
  );
}
