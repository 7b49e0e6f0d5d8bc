import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useParams } from '../../app/router/Router';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { LivestreamRNWrapper } from '../../ui/shells/LivestreamRNWrapper';
import { LiveLeaderboardService } from '../service';
import { FeedLiveLeaderboardHeader } from './FeedLiveLeaderboardHeader';
import { LiveLeaderboardHeader } from './LiveLeaderboardHeader';
import { PlatformBoards } from './PlatformBoards';
import { includeLiveDataAtom, lasting } from './values';

/** The best of the whole platform: in live streams or, as the path says, in the feed of short videos. */
export function LiveLeaderboardScreen() {
  const isFeed = useParams().entryPoint === 'feed';
  const includeLiveStream = useAtomValue(includeLiveDataAtom, lasting);
  const { data, loading, error, reload } = useFetchData(
    LiveLeaderboardService.fetchLiveLeaderboardConfig,
    {
      fetchParams: useMemo(
        () => ({ isFeedVg: isFeed, includeLiveStream }),
        [isFeed, includeLiveStream],
      ),
    },
  );
  const config = loading || error ? null : data;
  const Header = isFeed ? FeedLiveLeaderboardHeader : LiveLeaderboardHeader;

  return (
    <LivestreamRNWrapper>
      {/* One for all that may follow: it also remembers the tab to come back to. */}
      <Header leaderboardTabs={config?.leaderboardTabs} />
      {error ? (
        <ErrorScreen onRefresh={reload} />
      ) : config ? (
        <PlatformBoards config={config} isFeed={isFeed} />
      ) : (
        <LoadingScreen />
      )}
    </LivestreamRNWrapper>
  );
}
