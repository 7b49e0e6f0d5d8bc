/*
 * Lists the ranked videos of a board as cards in two columns under a heading. It takes the same
 * service and callbacks as the list of users, plus the id of the board, which each card needs to
 * open its video. There is no podium, so the first three are cards like the others.
 */
import { memo, useCallback } from 'react';
import { Text, View } from 'react-native';
import { InfiniteList } from '../../../ui/lists/InfiniteList';
import { tw } from '../../../ui/tw';
import type { LeaderboardRecord } from '../../types';
import { keyOf, NO_RECORDS, type RankedListProps } from './RankedUsers';
import { VideoCard } from './VideoCard';

interface RankedVideosProps extends RankedListProps {
  leaderboardId: string;
}

export const RankedVideos = memo(function RankedVideos({ service, ...card }: RankedVideosProps) {
  const { leaderboardTab, leaderboardId, showUserProfileModal } = card;
  // The index starts at 0 and the places at 1. The callback stays the same until the board or its
  // handlers change.
  const renderItem = useCallback(
    ({ item, index }: { item: LeaderboardRecord; index: number }) => (
      <VideoCard
        record={item}
        index={index + 1}
        leaderboardTab={leaderboardTab}
        leaderboardId={leaderboardId}
        showUserProfileModal={showUserProfileModal}
      />
    ),
    [leaderboardTab, leaderboardId, showUserProfileModal],
  );
  return (
    <InfiniteList
      service={service}
      renderItem={renderItem}
      getItemKey={keyOf}
      noDataText={NO_RECORDS}
      numColumns={2}
      contentContainerStyle={tw.style('px-4')}
      ItemSeparatorComponent={Gap}
      renderListHeader={() => <Heading />}
    />
  );
});

/**
 * Defined outside the list, so its type stays the same and React doesn't mount the gaps anew at
 * each render.
 */
const Gap = () => <View style={tw.style('h-4')} />;

function Heading() {
  const line = <View style={tw.style('flex-1 h-px bg-darkTertiaryBackground')} />;
  return (
    <View style={tw.style('flex-row items-center gap-3 mb-4')}>
      {line}
      <Text style={tw.style('body2Bold')}>Top ranked Videos</Text>
      {line}
    </View>
  );
}
