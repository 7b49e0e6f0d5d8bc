import { useCallback, useState } from 'react';
import { Text, View } from 'react-native';
import { Header } from '../../../../ui/Header';
import { GenericTabsContainer } from '../../../../ui/tabs/GenericTabsContainer';
import { tw } from '../../../../ui/tw';
import type { LeaderboardBlock } from '../campaignDocument';
import { LeaderboardHeader } from './LeaderboardHeader';
import { RankedUsers } from './RankedUsers';

interface LeaderboardProps {
  campaignName: string;
  settings: LeaderboardBlock;
  /** A screen of its own, whose lists page on. Else a part of the campaign's page, and scrolls with it. */
  isFullLeaderboard?: boolean;
  /** Another number loads the lists anew. */
  pulls?: number;
}

/** Whom a campaign ranks, in a tab for each of its boards. */
export function Leaderboard({
  campaignName,
  settings,
  isFullLeaderboard = false,
  pulls = 0,
}: LeaderboardProps) {
  const { leaderboardName = '', types = [], top3rankColors, containerClasses } = settings;
  // The value that pagers share belongs to one of them, and a page may show two of these.
  const [selectedTab, setSelectedTab] = useState(0);

  const renderTab = useCallback(
    ({ item }: { item: { key: string } }) => (
      <RankedUsers
        key={pulls}
        campaignName={campaignName}
        leaderboardType={item.key}
        top3rankColors={top3rankColors}
        isFullLeaderboard={isFullLeaderboard}
      />
    ),
    [campaignName, top3rankColors, isFullLeaderboard, pulls],
  );

  return (
    <View style={tw.style(isFullLeaderboard && 'flex-1', containerClasses)}>
      {isFullLeaderboard ? (
        <Header title={leaderboardName} />
      ) : (
        <Text style={tw.style('text-lg font-primarySemiBold text-white mx-4 mb-3')}>
          {leaderboardName}
        </Text>
      )}
      <GenericTabsContainer
        data={types}
        renderTab={renderTab}
        onHorizontalSwipe={(_, index) => setSelectedTab(index)}
        customHeader={(header) => (
          <LeaderboardHeader {...header} look={settings} selectedTab={selectedTab} />
        )}
      />
    </View>
  );
}
