/*
 * Turns the type and details of a pressed banner into a destination: the welcome pack, a web page,
 * an action of the host, or a screen of the app. The details come as unknown data and are narrowed
 * once, before the switch. A web page is tracked first and then opened with an address that tells
 * it about the user, the phone's apps and the live stream.
 */
import { EventModule } from '../../app/analytics/EventModule';
import { config } from '../../app/config';
import type { WalletCheersBannerAction } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useVgData } from '../../app/hooks/useVgData';
import { Launcher, type LaunchRequest } from '../../app/host/Launcher';
import { isRecord } from '../../app/json';
import { openUrl } from '../../app/links';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer, useReferrer, withReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { useUserStore } from '../../app/user/userStore';
import type { WalletCarouselAction } from '../enums';
import { openWelcomePack, type WelcomePackPage } from './openWelcomePack';
import { useInstalledApps } from './useInstalledApps';
import { webAddress } from './webAddress';

type ActionType = `${WalletCarouselAction | WalletCheersBannerAction}`;

interface BannerAction {
  redirectUrl?: string;
  referrer?: string;
}

interface BannerPlace {
  /** Names it to the screens that are opened from there. */
  referrer?: string;
  welcomePackOver?: WelcomePackPage;
}

/** What a tap on a banner from the server leads to. */
export function useBannerAction({
  referrer = 'recharge_options',
  welcomePackOver = 'recharge',
}: BannerPlace = {}) {
  const history = useHistory();
  const openScreen = useOpenScreen();
  // The referrer of the page that the banner stands on, for analytics and web pages. The hook's
  // parameter is another one: it names the banner's place to what is opened from it.
  const { referrer: currentScreen } = useReferrer();
  const { livestreamId, isLiveStreamVg, hostId } = useVgData();
  const packages = useInstalledApps();

  function openWebPage(page: string) {
    EventModule.trackEventWithBalances({ eventId: 1296, currentScreen, livestreamId, hostId });
    // Read at the time of the press, without a subscription, so a change of the user's data causes
    // no render here. While there is no data, both values are undefined.
    const { userTenant: tenant, userId } = useUserStore.getState().userData ?? {};
    const visitor = { packages: packages.current, tenant, referrer: currentScreen, userId };
    // The event above gets the stream's id in any case, the web page only when isLiveStreamVg is
    // set.
    openUrl(webAddress(page, isLiveStreamVg ? { ...visitor, livestreamId } : visitor));
  }

  const onBannerPressed = useOneAtATime((actionType: ActionType, details?: unknown) => {
    // Details that are no record become undefined, and each case below copes with that: it falls
    // back to a default, does nothing or doesn't look at them.
    const action: BannerAction | undefined = isRecord(details) ? details : undefined;
    switch (actionType) {
      case 'WELCOME_PACK':
        return openWelcomePack(welcomePackOver, openScreen, history);
      case 'REDIRECT':
        // An empty address falls back to the wallet's page as well, which "??" would not do.
        return openWebPage(action?.redirectUrl || `${config.activeConfig.paymentUrl}wallet`);
      // The referrer stands after the spread, so it wins over one in the details.
      case 'LAUNCHER_ACTION':
        // The server writes it in the host's own form.
        return action && Launcher.launch({ ...action, referrer } as LaunchRequest);
      case 'INFLOW_OFFER':
        return openScreen(screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS) + addReferrer(referrer));
      case 'NATIVE_REDIRECT':
        if (!action?.redirectUrl) return;
        // Here the banner's own referrer wins. Without one it is the fixed text, not the hook's
        // parameter.
        return openScreen(withReferrer(action.redirectUrl, action.referrer ?? 'recharge_options'));
    }
  });

  return { onBannerPressed };
}
