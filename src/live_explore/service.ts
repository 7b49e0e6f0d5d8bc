import { facade } from '../app/api/facade';
import { getUserLanguage } from '../app/user/identity';
import { type FeedHeaders, linkHeaders } from './feedHeaders';
import type { ExploreCard, ExploreCategories, ExploreItemRef } from './types';

const SERVICE = '/livestream-explore-service';

interface CardsAnswer {
  data?: { cards?: ExploreCard[] };
}

interface CardsRequest {
  userLang?: string;
  /** The first page of a fresh list; else the next one after what this list got already. */
  firstFetch?: boolean;
  screencast_livestream?: boolean;
  /** What the new list is to begin with. */
  existingList?: ExploreItemRef[];
  headers: FeedHeaders;
}

/** One request each. Failures are the caller's to handle. */
export const LiveExploreService = {
  fetchLiveExplore: ({
    userLang,
    firstFetch = false,
    screencast_livestream,
    existingList = [],
    headers,
  }: CardsRequest) =>
    facade.post<CardsAnswer>(
      `${SERVICE}/v2/public/cards/fetch`,
      { seenCards: { cards: existingList } },
      {
        params: {
          userLang: userLang || getUserLanguage(),
          limit: 20,
          firstFetch,
          screencast_livestream,
        },
        ...headers,
        awaitsRecord: true,
      },
    ),

  /** The cards that hold these items, as they are now. Pages ask by themselves, again and again. */
  syncLives: (cards: ExploreItemRef[], headers: FeedHeaders) =>
    facade.post<CardsAnswer>(
      `${SERVICE}/v1/public/cards/sync`,
      { cards },
      { ...headers, isQuiet: true, awaitsRecord: true },
    ),

  fetchCategories: ({ userLang, extraParam }: { userLang: string; extraParam?: object }) =>
    facade.get<ExploreCategories>(`${SERVICE}/v1/public/explore/render`, {
      params: { userLang },
      ...linkHeaders(extraParam),
      awaitsRecord: true,
    }),
};
