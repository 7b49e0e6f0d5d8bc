import type { MemoryHistory } from '../app/router/history';
import { matchPath } from '../app/router/matchPath';
import { RoutesList } from '../app/router/paths';
import { addReferrer } from '../app/router/referrer';
import { screenPath } from '../app/router/screenPath';

const { BOTTOMSHEET_VG_SENDGIFTS, BOTTOMSHEET_VG_FEED_SENDGIFTS } = RoutesList;

/** Back to the gifts, and from there out of the module: the payment is over. */
export function openGiftTray(history: MemoryHistory, referrer: string, isShortVideo = false) {
  // Offers don't know which tray they were found in, and gifts from the other one would go to nobody.
  const isFeed =
    isShortVideo ||
    history.entries.some(({ pathname }) => matchPath(pathname, BOTTOMSHEET_VG_FEED_SENDGIFTS));
  history.clear();
  const tray = isFeed ? BOTTOMSHEET_VG_FEED_SENDGIFTS : BOTTOMSHEET_VG_SENDGIFTS;
  history.push(screenPath(tray) + addReferrer(referrer));
}
