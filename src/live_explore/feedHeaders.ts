import type { RequestExtras } from '../app/api/facade';
import { isAndroid } from '../app/constants';
import { getSessionId } from '../app/user/identity';
import type { FeedCategory } from './types';
import type { ExploreBaseData } from './visit';

/** The server's cards depend on more headers than other answers do. */
export type FeedHeaders = Required<Pick<RequestExtras, 'headers' | 'wideHeader'>>;

export function plainHeaders(extraParam?: object | null): Record<string, string> {
  return { ...extraParam } as Record<string, string>;
}

export function feedHeaders(
  { extraParam, liveSessionId }: ExploreBaseData,
  category: FeedCategory,
): FeedHeaders {
  return {
    headers: {
      ...plainHeaders(extraParam),
      liveCategoryFeedType: category.type,
      'X-LIVE-SESSION-ID': liveSessionId || '',
      ...(!isAndroid && { 'SESSION-ID': getSessionId() }),
    },
    wideHeader: { name: 'liveCategory', value: category.name },
  };
}
