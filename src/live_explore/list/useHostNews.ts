import { useStore as useValues } from 'jotai';
import type { LiveExploreData } from '../../app/componentData';
import { useHostEvents } from '../../app/host/useHostEvents';
import { baseComponentDataAtom } from '../../app/screenValues';
import { getUserLanguage } from '../../app/user/identity';
import { liveExploreOpenedEvent } from '../events';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import { exploreExpConfigAtom } from '../settings';
import { getExploreBaseData } from '../visit';
import { listAfterFeed, withNews } from './handBack';

/** Follows the host when the viewer is back at the explore page, or is to see it afresh. */
export function useHostNews(isActive: boolean) {
  const store = useLiveExploreStoreApi();
  const values = useValues();

  /** Before the cards are asked for, whose requests and events name the visit. */
  function resumeVisit(
    { userLanguage, referrer }: { userLanguage?: string; referrer?: string },
    news: LiveExploreData,
  ) {
    store.getState().setUserLangInStore(userLanguage || getUserLanguage());
    values.set(baseComponentDataAtom, (data) => withNews(data, referrer, news));
    const visit = getExploreBaseData(values.get(baseComponentDataAtom));
    liveExploreOpenedEvent({ ...visit, ...news, referrer });
  }

  useHostEvents(
    {
      UPDATE_EXPLORE_LIST_ON_FEED_CLOSE(feed) {
        // Without a referrer it is a link, which the tabs follow.
        if (!isActive || !feed.referrer) return;
        const { exploreUniqueId, liveSessionTimeSpent, liveStreamList = [] } = feed;
        resumeVisit(feed, {
          exploreUniqueId,
          ...(liveSessionTimeSpent && { liveSessionTimeSpent }),
        });
        const { createExploreListFromExisting, refreshLiveExplore } = store.getState();
        const next = listAfterFeed(feed, values.get(exploreExpConfigAtom)?.explore_feed_refresh);
        if (next === 'rebuild') createExploreListFromExisting(liveStreamList);
        if (next === 'refresh') refreshLiveExplore();
      },

      REFRESH_LIVE_EXPLORE(request) {
        if (!isActive) return;
        const { exploreUniqueId, liveSessionId } = request;
        resumeVisit(request, { exploreUniqueId, liveSessionId });
        store.getState().refreshLiveExplore();
      },
    },
    { source: 'explorer' },
  );
}
