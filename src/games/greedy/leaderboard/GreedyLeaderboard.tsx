/*
 * Fetches the leaderboard config for one entity, has gameTabs turn it into a list of tabs, and
 * shows them inside a LeaderboardPanel. Each tab is drawn by a LeaderboardTab, which fetches its
 * own board, so a failure here concerns the config and a failure there a single board. The FAQ
 * icon beside the title hands over to the caller's openFaq.
 */
import { Text } from 'react-native';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { LiveLeaderboardService } from '../../../leaderboards/service';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { GenericTabsContainer } from '../../../ui/tabs/GenericTabsContainer';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { type GreedyLeaderboardTabItem, gameTabs } from './gameTabs';
import { LeaderboardPanel } from './LeaderboardPanel';
import { LeaderboardTab } from './LeaderboardTab';

interface GreedyLeaderboardProps {
  close: () => void;
  openFaq: () => void;
}

/**
 * Made once outside the component, so that every render passes the same object as fetchParams.
 */
const OF_THIS_GAME = { entity: 'HUNGRY_GAME' };

/** The game’s own boards. */
export function GreedyLeaderboard({ close, openFaq }: GreedyLeaderboardProps) {
  const { leaderBoardTitle } = useGreedyDocument().document;
  // The data is the result of gameTabs, so it can be an empty array. That counts as loaded: the
  // spinner goes, no tabs are drawn, and the titled panel stays with nothing below it.
  const { data, error, reload } = useFetchData(LiveLeaderboardService.fetchLiveLeaderboardConfig, {
    fetchParams: OF_THIS_GAME,
    transformData: gameTabs,
  });
  return (
    <LeaderboardPanel
      title={leaderBoardTitle}
      close={close}
      action={
        <Icon
          iconUrl={ImageUrls.FAQ_ICON}
          accessibilityLabel="Leaderboard FAQ"
          hitSlop={12}
          onPress={openFaq}
        />
      }
    >
      {error ? <ErrorScreen bgColor="transparent" onRefresh={reload} /> : null}
      {!error && !data && <LoadingScreen bgColor="transparent" />}
      {data && data.length > 0 && (
        <GenericTabsContainer
          data={data}
          headerStyle="bg-transparent"
          renderHeader={renderTitle}
          renderTab={renderTab}
        />
      )}
    </LeaderboardPanel>
  );
}

const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);

const renderTab = (tab: { item: GreedyLeaderboardTabItem; i: number }) => (
  <LeaderboardTab {...tab} containerStyle="bg-transparent border-transparent" />
);
