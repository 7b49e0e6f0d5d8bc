/*
 * Puts the header and the body of the wallet on one page, and names the screens that can lie over
 * it with their routes. PageWithOverlays tells the render function whether the page is covered,
 * and the header needs this for the back button.
 */
import { RoutesList } from '../../app/router/paths';
import { type Overlay, PageWithOverlays } from '../../ui/shells/PageWithOverlays';
import { Body } from './Body';
import { WalletHeader } from './WalletHeader';

const overlays: Overlay[] = [
  {
    route: RoutesList.FULLSCREEN_WALLET_WELCOME_PACK,
    // import() puts off loading the module until load is called. The arrow function then picks the
    // component out of its named exports.
    load: async () => (await import('../../recharge/offers/WelcomePack')).WelcomePack,
  },
  {
    route: RoutesList.FULLSCREEN_WALLET_PAYMENT,
    load: async () => (await import('../../checkout/screen/PaymentScreen')).PaymentScreen,
  },
  {
    route: RoutesList.FULLSCREEN_WALLET_HUNGRY_GAME,
    load: async () => (await import('../../games/greedy/FullScreenGame')).FullScreenGame,
  },
  {
    route: RoutesList.FULLSCREEN_WALLET_SPINWHEEL,
    load: async () => (await import('../../games/spin/Spinwheel')).Spinwheel,
  },
];

/** What the user has, can spend and can cash out. */
export const WalletScreen = () => (
  <PageWithOverlays underHomeBar overlays={overlays}>
    {(isCovered) => (
      <>
        <WalletHeader isCovered={isCovered} />
        <Body />
      </>
    )}
  </PageWithOverlays>
);
