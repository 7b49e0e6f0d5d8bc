import settings from '../../../../settings.json';
import { isAndroid } from '../../../app/constants';
import { Launcher, LaunchType } from '../../../app/host/Launcher';
import { openUrl } from '../../../app/links';
import { RoutesList } from '../../../app/router/paths';
import { addReferrer, cleanPath } from '../../../app/router/referrer';
import type { useOpenScreen } from '../../../app/router/useOpenScreen';
import { isReferrerProfileOptions } from '../../../ui/hooks/isReferrerProfileOptions';

type OpenScreen = ReturnType<typeof useOpenScreen>;

/** To where the bonus of an item in use is earned. */
const redirectTo = (route: string) => (openScreen: OpenScreen, referrer: string) => {
  const path = cleanPath(route);
  if (!isReferrerProfileOptions(referrer)) {
    openScreen(path + addReferrer(referrer));
  } else if (isAndroid) {
    // Outside a live stream only the host can open them, over a live stream of its choice.
    const link = `live/rnScreen?path=${path.replace(/\/$/, '')}&referer=${referrer}`;
    openUrl(settings.websiteUrl + link);
  } else {
    Launcher.launch({ action: 'open_activity', type: LaunchType.watchLivestream, referrer });
  }
};

export const redirectToRechargeBottomsheet = redirectTo(RoutesList.BOTTOMSHEET_RECHARGE_LIST);
export const redirectToGiftingBottomsheet = redirectTo(RoutesList.BOTTOMSHEET_VG_SENDGIFTS);
