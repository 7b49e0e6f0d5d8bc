import type { RequestExtras } from '../app/api/facade';
import { IDENTITY_HEADERS } from '../app/api/identityHeaders';
import { isAndroid } from '../app/constants';
import { getSessionId } from '../app/user/identity';
import type { FeedCategory } from './types';
import type { ExploreBaseData } from './visit';

/** The server's cards depend on more headers than other answers do. */
export type FeedHeaders = Pick<RequestExtras, 'headers' | 'wideHeader'>;

/** The client says these itself, the phone does for each request, or they would log somebody in. */
const TAKEN = new Set(
  [
    ...IDENTITY_HEADERS,
    'X-QUARLO-AUTH',
    'IDENTITY-VERSION',
    'Authorization',
    'SESSION-ID',
    'Accept',
    'Accept-Encoding',
    'Cache-Control',
    'Connection',
    'Content-Length',
    'Content-Type',
    'Cookie',
    'Host',
    'Transfer-Encoding',
  ].map((name) => name.toLowerCase()),
);

/** What HTTP allows. Phones cut other characters out of a name, which may leave the name of another. */
const HEADER_NAME = /^[\w!#$%&'*+.^`|~-]+$/;

/** The headers that the host has from a link. Anybody can write one, so they never replace our own. */
export function linkHeaders(extraParam: object = {}): FeedHeaders {
  const headers: Record<string, string> = {};
  let wideHeader: FeedHeaders['wideHeader'];
  for (const [name, value] of Object.entries(extraParam)) {
    const key = name.toLowerCase();
    const isPlain = ['string', 'number', 'boolean'].includes(typeof value);
    if (!isPlain || !HEADER_NAME.test(name) || TAKEN.has(key)) continue;
    if (key === 'livecategory') wideHeader = { name: 'liveCategory', value: String(value) };
    else headers[name] = String(value);
  }
  return { headers, wideHeader };
}

export function feedHeaders(
  { extraParam, liveSessionId }: ExploreBaseData,
  category: FeedCategory,
): FeedHeaders {
  return {
    headers: {
      ...linkHeaders(extraParam).headers,
      liveCategoryFeedType: category.type,
      'X-LIVE-SESSION-ID': liveSessionId || '',
      ...(!isAndroid && { 'SESSION-ID': getSessionId() }),
    },
    wideHeader: { name: 'liveCategory', value: category.name },
  };
}
