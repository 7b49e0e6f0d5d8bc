/*
 * Opens the welcome pack over one of two pages and prepares the step from there to its payment.
 * The page's key picks both paths and the referrer from one table. The pack's screen gets its
 * callbacks in the route state, so the later step uses the history that was handed in here.
 */
import type { MemoryHistory } from '../../app/router/history';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { PaymentScreenMode, PaymentSourceScreen } from '../../recharge/enums';
import type { PaymentRouteState } from '../../recharge/PaymentRouteState';
import type { WelcomePackRouteState } from '../../recharge/types';

/** The pages that the welcome pack and its payment can lie over. */
const pages = {
  wallet: {
    offer: RoutesList.FULLSCREEN_WALLET_WELCOME_PACK,
    payment: RoutesList.FULLSCREEN_WALLET_PAYMENT,
    referrer: 'Welcome Pack Wallet Carousel',
  },
  recharge: {
    offer: RoutesList.FULLSCREEN_WALLET_CHEERS_WELCOME_PACK,
    payment: RoutesList.FULLSCREEN_WALLET_CHEERS_PAYMENT_SELECTION,
    referrer: 'Welcome Pack Wallet',
  },
};

/**
 * Follows the keys of the table, so a page added there is accepted here too.
 */
export type WelcomePackPage = keyof typeof pages;

type OpenScreen = (path: string, state: unknown) => void;

export function openWelcomePack(
  page: WelcomePackPage,
  openScreen: OpenScreen,
  history: MemoryHistory,
) {
  const { offer, payment, referrer } = pages[page];
  const state: WelcomePackRouteState = {
    mode: PaymentScreenMode.WALLET,
    handleEmptyArea: history.goBack,
    handleWelcomePackPayClick({ isGIAPEnabled, availablePaymentOptions: options }) {
      // Replaces the offer instead of lying on top of it, so that going back from the payment
      // leads to the page below. Options that are not an array become an empty list.
      history.replace(screenPath(payment) + addReferrer('Welcome Pack'), {
        isGIAPEnabled,
        paymentOptions: Array.isArray(options) ? options : [],
        sourceScreen: PaymentSourceScreen.WELCOME_PACK,
        mode: PaymentScreenMode.WALLET,
      } satisfies PaymentRouteState);
    },
  };
  openScreen(screenPath(offer) + addReferrer(referrer), state);
}
