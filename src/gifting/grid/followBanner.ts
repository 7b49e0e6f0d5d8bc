import { openChromeCustomTab, openUrl } from '../../app/links';
import type { MemoryHistory } from '../../app/router/history';
import { withReferrer } from '../../app/router/referrer';
import type { GiftTrayBanner } from '../data/types';

/** Goes where a banner leads: into this module, out to the system, or to a page of the web. */
export function followBanner({ deepLinkInfo }: GiftTrayBanner, history: MemoryHistory) {
  const { redirectionType, url = '' } = deepLinkInfo ?? {};
  if (redirectionType === 'RN') history.push(withReferrer(url, 'Welcome Pack Gifting Tray'));
  if (redirectionType === 'NATIVE') openUrl(url);
  if (redirectionType === 'WEB') openChromeCustomTab(url);
}
