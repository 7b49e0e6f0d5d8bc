import settings from '../../../settings.json';
import { isAndroid } from '../../app/constants';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { Launcher, LaunchType } from '../../app/host/Launcher';
import { useReferrer } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useUserStore } from '../../app/user/userStore';
import type { LeagueUser } from '../sides';
import { nextLeagueStep } from './nextLeagueStep';

interface LeagueAction {
  tournamentId: string;
  /** Opens the page of the tournament, from a place that isn't it. */
  openDetails?: () => void;
  /** The side that the user looks at, where that counts. */
  selectedStatus?: LeagueUser;
}

const activity = {
  action: 'open_activity',
  referrer: 'Live League Tournament Page',
} as const;

const openVarIzLivePage = (tournamentId: string) =>
  Launcher.launch({ ...activity, type: LaunchType.openVarIzLive, tournamentId });

const openLiveFeedPage = () =>
  Launcher.launch(
    isAndroid
      ? { ...activity, type: LaunchType.liveStream, liveStreamLink: `${settings.websiteUrl}live` }
      : { ...activity, type: LaunchType.watchLivestream },
  );

/**
 * Leads into a tournament, the way that is right for who presses and where they came from. The press
 * says whether creators may take part, or, on the page of a tournament, whether one wants to.
 */
export function useLeagueAction({
  tournamentId,
  openDetails,
  selectedStatus,
}: LeagueAction): (creatorAccess?: boolean) => void {
  const { currentScreen } = useReferrer();
  const { isHost } = useLivestreamData();
  const isLoggedIn = useUserStore((state) => Boolean(state.userData?.isLoggedIn));
  const { closeAction } = useBackHandler({ registerBackHandler: false });

  return useOneAtATime((creatorAccess = false) => {
    const step = nextLeagueStep({
      hasDetails: Boolean(openDetails),
      currentScreen,
      creatorAccess,
      selectedStatus,
      isHost,
      isLoggedIn,
    });
    switch (step) {
      case 'details':
        return openDetails?.();
      case 'live feed':
        // The league stays under it.
        return openLiveFeedPage();
      case 'go live':
        openVarIzLivePage(tournamentId);
        break;
      case 'log in':
        AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_RECHARGE_SCREEN);
    }
    closeAction();
  });
}
