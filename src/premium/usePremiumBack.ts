import { RoutesList } from '../app/router/paths';
import { useMatch } from '../app/router/Router';
import { useBackHandler } from '../app/router/useBackHandler';

/**
 * For the headers of the premium screen, which take the hardware back button. The newest listener gets
 * the press, and a payment over the page has its own.
 */
export function usePremiumBack(onBackPressed?: () => boolean) {
  const isCovered = useMatch(RoutesList.ZUBI_PREMIUM_FULLSCREEN_PAYMENT) !== null;
  return useBackHandler({ registerBackHandler: !isCovered, onBackPressed });
}
