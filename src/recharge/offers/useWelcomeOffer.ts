/*
 * Loads a welcome offer and turns a press on its button into a login, an explanation, a payment or
 * nothing. OFFERS gives the fetcher and the labels by name, while the route's referrer decides
 * what the server is told. On a press, pay reads the login state, lets nextOfferStep decide and
 * carries out the answer. The picked pack travels to the payment through selectedRechargeAtom, the
 * rest through the route state.
 */
import { useSetAtom } from 'jotai';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useUserStore } from '../../app/user/userStore';
import { useVgStore } from '../../gifting/data/store';
import { PaymentSourceScreen } from '../enums';
import type { PaymentRouteState } from '../PaymentRouteState';
import type { WelcomeOffer } from '../types';
import { selectedRechargeAtom } from '../values';
import { nextOfferStep } from './nextOfferStep';

/** How the server calls the places from which a welcome offer opens. */
const WelcomePackApiReferrerValues: Record<string, string | undefined> = {
  'Quick Gifts Offer Banner': 'Quick Gifts Offer Banner',
  'Welcome Pack Gifting Tray': 'gifting_bottom_sheet_banner',
  'Welcome Pack Wallet Carousel': 'wallet_carousel',
  'Welcome Pack Wallet': 'add_cheers_banner',
};

/**
 * The fetchers look up the store when they are called, not when the module loads. paymentReferrer
 * ends up in the payment's path and sourceScreen in its route state.
 */
const OFFERS = {
  welcomePack: {
    fetch: (referrer?: string) => useVgStore.getState().fetchWelcomePack(referrer),
    paymentReferrer: 'Welcome Pack',
    sourceScreen: PaymentSourceScreen.WELCOME_PACK,
  },
  welcomeBack: {
    fetch: (referrer?: string) => useVgStore.getState().fetchWelcomeBack(referrer),
    paymentReferrer: 'Welcome Back',
    sourceScreen: PaymentSourceScreen.WELCOME_BACK,
  },
};

interface OfferSettings {
  /** Back from the payment the user finds the offer again. */
  staysUnderPayment: boolean;
  /** Opens the payment elsewhere than over the live room. */
  openPayment?: (offer: WelcomeOffer) => void;
}

/** Loads one of the offers that a user gets once, and sells its pack. */
export function useWelcomeOffer(
  name: keyof typeof OFFERS,
  { staysUnderPayment, openPayment }: OfferSettings,
) {
  const { fetch, paymentReferrer, sourceScreen } = OFFERS[name];
  const { referrer } = useReferrer();
  // A referrer that the table does not list gives undefined here, whereas 'Welcome Pack Wallet' is
  // sent as 'add_cheers_banner'.
  const { data: offer, ...request } = useFetchData(fetch, {
    fetchParams: WelcomePackApiReferrerValues[referrer],
  });
  const selectPack = useSetAtom(selectedRechargeAtom);
  const history = useHistory();
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  const pay = useOneAtATime(() => {
    if (!offer) return;
    // Read at the moment of the press, so a login since the last render counts. Missing user data
    // means logged out.
    const step = nextOfferStep(offer, Boolean(useUserStore.getState().userData?.isLoggedIn));
    // The step 'ignore' has no case: an offer without a pack leaves everything as it is.
    switch (step.kind) {
      case 'log in':
        AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_WELCOME_PACK);
        return closeAction();
      case 'explain block':
        // The blocked screen is told where the offer was opened from; the payment below is told
        // the name of the offer instead.
        return history.push(
          screenPath(RoutesList.FULLSCREEN_WALLET_RECHARGE_BLOCKED) + addReferrer(referrer),
          { blockedRechargeData: step.blockedRechargeData },
        );
      case 'pay': {
        // Must come before the payment opens, which takes the pack from this atom. Its amount is
        // already in rupees: 2900 in the offer is 29 here.
        selectPack(step.pack);
        // The offer is handed on as loaded, with its pack still in the server's amount, because
        // nextOfferStep converts a copy.
        if (openPayment) return openPayment(offer);
        // A push keeps the offer beneath the payment; a replace removes it, so back does not lead
        // to it.
        const open = staysUnderPayment ? history.push : history.replace;
        return open(screenPath(RoutesList.BOTTOMSHEET_PAYMENT) + addReferrer(paymentReferrer), {
          isGIAPEnabled: offer.isGIAPEnabled,
          paymentOptions: step.paymentOptions,
          sourceScreen,
        } satisfies PaymentRouteState);
      }
    }
  });

  return { ...request, offer, pay };
}
