/*
 * Shows the wallet's recharge page and names the screens that can lie over it by route. The shell
 * tells the body whether it is covered, and the body passes that on.
 */
import { RoutesList } from '../../app/router/paths';
import { type Overlay, PageWithOverlays } from '../../ui/shells/PageWithOverlays';
import { RechargeScreenBody } from './RechargeScreenBody';

/**
 * The modules are imported inside `load`, so opening the page doesn't pull in the payment or the
 * game. `load` gives the component itself, not its module.
 */
const overlays: Overlay[] = [
  {
    route: RoutesList.FULLSCREEN_WALLET_CHEERS_WELCOME_PACK,
    load: async () => (await import('../offers/WelcomePack')).WelcomePack,
  },
  {
    route: RoutesList.FULLSCREEN_WALLET_CHEERS_PAYMENT_SELECTION,
    load: async () => (await import('../../checkout/screen/PaymentScreen')).PaymentScreen,
  },
  {
    route: RoutesList.FULLSCREEN_WALLET_RECHARGE_PACK_BLOCKED_SCREEN,
    load: async () => (await import('../blocked/BlockedRechargeSheet')).BlockedRechargeSheet,
    style: 'bg-white/20',
  },
  {
    route: RoutesList.FULLSCREEN_WALLET_CHEERS_SPINWHEEL,
    load: async () => (await import('../../games/spin/Spinwheel')).Spinwheel,
  },
];

/** Sells coins in the wallet. */
export const RechargeScreen = () => (
  <PageWithOverlays overlays={overlays}>
    {(isCovered) => <RechargeScreenBody isCovered={isCovered} />}
  </PageWithOverlays>
);
