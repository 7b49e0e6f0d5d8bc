import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { useLocation } from '../../app/router/Router';
import type { LoadScreen } from '../../app/routes/LazyScreen';

interface Overlay {
  route: string;
  load: LoadScreen;
  style?: string;
}

/** The screens that lie over the wallet's page, which stays as it is under them. */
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
];

/** The one that the current path shows. */
export function useWalletOverlay(): Overlay | undefined {
  const { pathname } = useLocation();
  return overlays.find(({ route }) => matchPath(pathname, route));
}
