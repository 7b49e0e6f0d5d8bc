import type { MemoryHistory } from '../../app/router/history';
import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { screenPath } from '../../app/router/screenPath';

const { BOTTOMSHEET_VG_SENDGIFTS, BOTTOMSHEET_VG_FEED_SENDGIFTS } = RoutesList;

/**
 * The path of the tray that the user came from: gifts from the other one would go to nobody. Null
 * for a screen that was opened by itself.
 */
export function trayBelow({ entries, index }: Pick<MemoryHistory, 'entries' | 'index'>) {
  const below = entries[index - 1];
  if (!below) return null;
  const isFeed = matchPath(below.pathname, BOTTOMSHEET_VG_FEED_SENDGIFTS) !== null;
  return screenPath(isFeed ? BOTTOMSHEET_VG_FEED_SENDGIFTS : BOTTOMSHEET_VG_SENDGIFTS);
}
