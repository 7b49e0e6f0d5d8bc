import { openChromeCustomTab, openUrl } from '../../app/links';
import type { MemoryHistory } from '../../app/router/history';
import { addReferrer, getSeparator } from '../../app/router/referrer';
import type { GiftTrayBanner } from '../types';

/** Goes where a banner leads: into this module, out to the system, or to a page of the web. */
export function followBanner({ deepLinkInfo }: GiftTrayBanner, history: MemoryHistory) {
  const { redirectionType, url = '' } = deepLinkInfo ?? {};
  if (redirectionType === 'RN') {
    const referrer = addReferrer('Welcome Pack Gifting Tray').slice(1);
    history.push(url + getSeparator(url) + referrer);
  }
  if (redirectionType === 'NATIVE') openUrl(url);
  if (redirectionType === 'WEB') openChromeCustomTab(url);
}
