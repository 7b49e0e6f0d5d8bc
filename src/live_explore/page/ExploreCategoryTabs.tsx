/*
 * Fetches the categories and shows their tabs, or one list in a store of its own when there are
 * none. A link from the host replaces the fetch parameters, which leads to a new fetch, while a
 * return from the live feed is left to the list in view. The refresh settings are loaded here into
 * an atom that useHostNews reads.
 */
import { useSetAtom, useStore as useValues } from 'jotai';
import { memo, useEffect, useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useHostEvents } from '../../app/host/useHostEvents';
import { baseComponentDataAtom } from '../../app/screenValues';
import { getUserLanguage } from '../../app/user/identity';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { LiveExploreStoreProvider } from '../feed/feedStore';
import { LiveExplorerBody } from '../list/LiveExplorerBody';
import { LiveExploreService } from '../service';
import { exploreExpConfigAtom, getExploreExpConfig } from '../settings';
import { NO_CATEGORY } from '../types';
import { getExploreBaseData } from '../visit';
import { CategoryPages } from './CategoryPages';
import { tabsOf } from './tabsOf';

/** The live streams by category, or all together where the server has no categories. */
export const ExploreCategoryTabs = memo(function ExploreCategoryTabs() {
  const values = useValues();
  // Read once on mounting. What useHostNews later writes into the base data therefore doesn't ask
  // for the categories again.
  const [fetchParams, setFetchParams] = useState(() => ({
    userLang: getUserLanguage(),
    extraParam: getExploreBaseData(values.get(baseComponentDataAtom)).extraParam,
  }));
  const { data, loading, error, reload } = useFetchData(LiveExploreService.fetchCategories, {
    fetchParams,
  });

  useHostEvents(
    {
      UPDATE_EXPLORE_LIST_ON_FEED_CLOSE(link) {
        // With a referrer the viewer comes back from the live feed, which the page in view follows.
        if (link.referrer) return;
        // A link without extraParam clears the one before it, and the language stays.
        setFetchParams(({ userLang }) => ({ userLang, extraParam: link.extraParam ?? {} }));
      },
    },
    { source: 'explorer' },
  );

  const setSettings = useSetAtom(exploreExpConfigAtom);
  useEffect(() => {
    getExploreExpConfig().then(setSettings);
  }, [setSettings]);

  // While this shows, the tabs and their stores are unmounted. CategoryPages takes `first` into
  // its state only on mounting, so the tab named by a new answer opens because of this.
  if (loading) return <LoadingScreen />;
  const { categories, first } = tabsOf(data);
  if (categories.length) return <CategoryPages categories={categories} first={first} />;
  return (
    <LiveExploreStoreProvider category={NO_CATEGORY}>
      <LiveExplorerBody isActive onRetry={error ? reload : undefined} />
    </LiveExploreStoreProvider>
  );
});
