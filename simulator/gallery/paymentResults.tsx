/*
 * Shows the payment sheet in a range of payment states, with one gallery entry for each. A scene
 * mixes checkout state with context for the sheet, and Result splits the two: payment data goes
 * into a jotai store of its own, route state into the router's first location, and the rest onto
 * PaymentSheet as props. The two welcome entries take another step first and put their offers into
 * the gifting store, which is shared by the whole module graph. After that they draw the same paid
 * sheet as the others.
 */
import { createStore, Provider } from 'jotai';
import { useState } from 'react';
import type { PaymentData } from '../../src/app/componentData';
import { createLocation } from '../../src/app/router/history';
import { Router } from '../../src/app/router/Router';
import { baseComponentDataAtom } from '../../src/app/screenValues';
import { PaymentGatewayStatus } from '../../src/checkout/enums';
import type { CheckoutState } from '../../src/checkout/state';
import { useVgStore } from '../../src/gifting/data/store';
import type { PaymentRouteState } from '../../src/recharge/PaymentRouteState';
import type { WelcomeOffer } from '../../src/recharge/types';
import { picture } from '../api/gifts';
import { welcomeOffers } from '../api/welcomeOffers';
import { PaymentSheet } from '../host/PaymentSheet';
import { inLiveRoom } from '../panel/hostScreens';

const {
  PROCESSING,
  ACKNOWLEDGE_PROCESSING,
  ACKNOWLEDGE_SUCCESS,
  PAYMENT_FAILURE,
  ACKNOWLEDGE_FAILURE,
  ACKNOWLEDGE_GATEWAY_FAILURE,
  ACKNOWLEDGE_REJECT,
  TRY_LATER,
} = PaymentGatewayStatus;

/**
 * What comes from CheckoutState ends up as props of the sheet. The fields added below never become
 * props, since Result takes them out by name, so a new context field must be taken out there too.
 */
interface Scene extends Partial<CheckoutState> {
  entity?: string;
  routeState?: PaymentRouteState;
  paymentData?: PaymentData;
}

/** A payment that stands like this, on its sheet. */
function Result({ entity, routeState, paymentData, ...state }: Scene) {
  // The initialiser runs once per mount and before the children render, so the sheet finds its
  // data on the first draw and keeps the same store through later renders. An effect would fill
  // the store too late for that first draw.
  const [store] = useState(() => {
    const values = createStore();
    const commonBodyData = { entity };
    // The scene's paymentData is spread last, so one that brings its own commonBodyData replaces
    // the object with the entity in it; the two are not merged.
    values.set(baseComponentDataAtom, {
      ...inLiveRoom,
      paymentData: { commonBodyData, ...paymentData },
    });
    return values;
  });
  return (
    <Provider store={store}>
      <Router first={createLocation('/virtual-gifting/payment', routeState)}>
        <PaymentSheet {...state} />
      </Router>
    </Provider>
  );
}

const unsettled: Scene = { rechargeStatus: ACKNOWLEDGE_PROCESSING, isUnsettled: true };
const paid: Scene = { rechargeStatus: ACKNOWLEDGE_SUCCESS };

const paymentOnboardingMeta = {
  heading: 'What next?',
  subHeading: 'See how gifts help your favourite creators',
  videoMeta: { posterUrl: picture('avatar-meera'), videoUrl: '/pictures/video.mp4' },
};

/**
 * The key is the title in the gallery. In 'Promoted live, unsettled', for example, the spread
 * gives ACKNOWLEDGE_PROCESSING and isUnsettled, and LIVE_SPOT is added as the entity; the sheet
 * then gets the first two as props and the entity through the store.
 */
const scenes: Record<string, Scene> = {
  Processing: { rechargeStatus: PROCESSING },
  Unsettled: unsettled,
  Paid: paid,
  'Paid, with a video': { ...paid, routeState: { paymentOnboardingMeta } },
  'Paid from the wallet': { ...paid, routeState: { mode: 'ZUBI_BLUE' } },
  'Paid for the host': { ...paid, routeState: { mode: 'LIVE_REQUEST' } },
  Failed: { rechargeStatus: PAYMENT_FAILURE, errorDescription: 'Your bank has said no' },
  'Failed at the gateway': { rechargeStatus: ACKNOWLEDGE_GATEWAY_FAILURE },
  'Failed for good': { rechargeStatus: ACKNOWLEDGE_FAILURE },
  Rejected: { rechargeStatus: ACKNOWLEDGE_REJECT },
  'Try later': { rechargeStatus: TRY_LATER },

  'Promoted video, paid': { ...paid, entity: 'SPOT' },
  'Promoted video, processing': { rechargeStatus: PAYMENT_FAILURE, entity: 'SPOT' },
  'Promoted live, paid': { ...paid, entity: 'LIVE_SPOT' },
  'Promoted live, unsettled': { ...unsettled, entity: 'LIVE_SPOT' },
  'Promoted live, failed': { rechargeStatus: PAYMENT_FAILURE, entity: 'LIVE_SPOT' },
  'Premium, paid': { ...paid, entity: 'ZUBI_PREMIUM' },
  'Premium, failed': { rechargeStatus: PAYMENT_FAILURE, entity: 'ZUBI_PREMIUM' },
  'Premium, processing': { rechargeStatus: ACKNOWLEDGE_FAILURE, entity: 'ZUBI_PREMIUM' },
  'Premium, unsettled': { ...unsettled, entity: 'ZUBI_PREMIUM' },
  'Spin wheel': { ...paid, routeState: { sourceScreen: 'SPIN_WHEEL' } },
};

/**
 * Takes the first offer in the map for this name and sets creditAmount to 100 over any amount it
 * had. The cast hides an empty map from the type checker: the result would then hold nothing but
 * creditAmount.
 */
const offered = (offer: string) =>
  ({ ...Object.values(welcomeOffers(offer))[0], creditAmount: 100 }) as WelcomeOffer;

/** Offers are kept from the sheet that sold them. */
function WelcomeResult({ sourceScreen }: { sourceScreen: 'WELCOME_PACK' | 'WELCOME_BACK' }) {
  // useState serves here to run the write once, during the first render and before Result is
  // drawn, so the sheet can read the offers at once. Unlike the jotai store of Result, this one
  // outlives the page, and the offers stay in it.
  useState(() =>
    useVgStore.setState({
      welcomePack: offered('WELCOME_PACK'),
      welcomeBack: offered('WELCOME_BACK'),
    }),
  );
  return <Result {...paid} routeState={{ sourceScreen }} />;
}

export default {
  ...Object.fromEntries(
    Object.entries(scenes).map(([title, scene]) => [title, () => <Result {...scene} />]),
  ),
  'Welcome pack': () => <WelcomeResult sourceScreen="WELCOME_PACK" />,
  'Welcome back': () => <WelcomeResult sourceScreen="WELCOME_BACK" />,
};
