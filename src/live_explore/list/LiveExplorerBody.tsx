/*
 * Fills the feed store of one category on mounting and draws what it holds: a loader, an error,
 * the card grid or an empty screen. The first list begins with the streams that came with the
 * host's data, or is fetched if there were none. From then on a timer syncs the seen cards, and
 * useHostNews acts on the same store while this body is active.
 */
import { useStore as useValues } from 'jotai';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { baseComponentDataAtom } from '../../app/screenValues';
import { getUserLanguage } from '../../app/user/identity';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { CardStage } from '../cards/stage';
import { useLiveExploreStore, useLiveExploreStoreApi } from '../feed/feedStore';
import { getExploreBaseData } from '../visit';
import { CardGrid } from './CardGrid';
import { useHostNews } from './useHostNews';

/**
 * In milliseconds, so two minutes.
 */
const SYNC_INTERVAL = 120_000;

interface LiveExplorerBodyProps {
  /** They are the ones on the screen. */
  isActive: boolean;
  /** After a failure the viewer gets more than these back: the categories are missing, too. */
  onRetry?: () => void;
}

/** The live streams of one category. */
export function LiveExplorerBody({ isActive, onRetry }: LiveExplorerBodyProps) {
  const store = useLiveExploreStoreApi();
  const values = useValues();
  const loading = useLiveExploreStore((feed) => feed.loading);
  const error = useLiveExploreStore((feed) => feed.error);
  const isEmpty = useLiveExploreStore((feed) => !feed.data.length);
  const isRefreshing = useLiveExploreStore((feed) => feed.isRefreshing);
  useHostNews(isActive);

  useEffect(() => {
    const feed = store.getState();
    const { liveStreamList } = getExploreBaseData(values.get(baseComponentDataAtom));
    // Set before either way of starting the list, in the same order as when useHostNews resumes a
    // visit.
    feed.setUserLangInStore(getUserLanguage());
    if (liveStreamList.length) feed.createExploreListFromExisting(liveStreamList);
    else feed.fetchLiveExplore();

    const timer = setInterval(() => {
      // Nobody sees the cards of a locked phone.
      if (AppState.currentState !== 'background') store.getState().syncSeenLives();
    }, SYNC_INTERVAL);
    return () => {
      clearInterval(timer);
      feed.close();
    };
  }, [store, values]);

  const refresh = () => store.getState().refreshLiveExplore();
  // The order decides what wins. A failure hides cards that are still in the store, while a
  // refresh leaves them on the screen and shows the loader only if there are none.
  if (loading) return <LoadingScreen />;
  if (error) return <ErrorScreen onRefresh={onRetry ?? refresh} />;
  if (!isEmpty) {
    return (
      <CardStage isActive={isActive}>
        <CardGrid />
      </CardStage>
    );
  }
  if (isRefreshing) return <LoadingScreen />;
  return (
    <CustomEmptyScreen
      title="No Lives"
      subtitle="No Lives to show at the moment"
      onRefresh={refresh}
    />
  );
}
