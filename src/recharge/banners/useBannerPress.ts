/*
 * Turns a tap on a banner into one analytics event and one move, to a page in the app or to a
 * browser tab.
 */
import { EventModule } from '../../app/analytics/EventModule';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { openChromeCustomTab } from '../../app/links';
import { useHistory } from '../../app/router/Router';
import { withReferrer } from '../../app/router/referrer';
import type { RechargeBanner } from '../types';

const BANNER_TAPPED = 1118699902;

export type OnBannerPress = (banner: RechargeBanner) => void;

/** Goes where a banner leads. */
export function useBannerPress(): OnBannerPress {
  const history = useHistory();
  const room = useLivestreamData();

  // A second tap that comes too soon is dropped whole, so it is neither tracked nor followed.
  return useOneAtATime(({ redirection, subType }: RechargeBanner) => {
    // Leaves before tracking, so a banner that leads nowhere sends no event. It also narrows
    // redirection for the lines below.
    if (redirection?.type !== 'RN' && redirection?.type !== 'WEB') return;
    const { livestreamId, hostId } = room;
    EventModule.trackWhereItHappens(room, {
      eventId: BANNER_TAPPED,
      location: livestreamId === 'unknown' ? 'walletRecharge' : 'livestreamBottomsheet',
      action: 'tap_banner',
      bannerSubType: subType,
      livestreamId,
      hostId,
    });
    if (redirection.type === 'WEB') openChromeCustomTab(redirection.url);
    else history.push(withReferrer(redirection.url, 'recharge_options'));
  });
}
