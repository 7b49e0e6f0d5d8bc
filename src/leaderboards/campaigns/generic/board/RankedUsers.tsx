import { useCallback } from 'react';
import { View } from 'react-native';
import { useUserStore } from '../../../../app/user/userStore';
import { InfiniteList } from '../../../../ui/lists/InfiniteList';
import type { ListStoreRequest } from '../../../../ui/lists/listStore';
import { tw } from '../../../../ui/tw';
import { LiveLeaderboardService } from '../../../service';
import { followSeeder } from '../../../shared/follow/followSeeder';
import type { LeaderboardRecord } from '../../../types';
import { NoRecords } from '../../shared/NoRecords';
import { UserItem } from './UserItem';

interface RankedUsersProps {
  campaignName: string;
  leaderboardType: string;
  top3rankColors?: string[];
  isFullLeaderboard: boolean;
}

/** Places move between two pages, so a user may stand on both. */
const keyOf = ({ user_id }: LeaderboardRecord, index: number) => `${index} ${user_id}`;

/** One board of a campaign, best first. */
export function RankedUsers({
  campaignName,
  leaderboardType,
  top3rankColors,
  isFullLeaderboard,
}: RankedUsersProps) {
  const userId = useUserStore((state) => state.userData?.userId);

  async function fetchCampaignLeaderboard({ offset }: ListStoreRequest) {
    const seedFollows = followSeeder({ onlyFollowed: true });
    const page = await LiveLeaderboardService.fetchCampaignLeaderboard({
      campaignType: campaignName,
      leaderboardType,
      limit: 10,
      offset: offset ? Number(offset) : undefined,
    });
    seedFollows(page.records);
    // Any number below 0 ends the list.
    return { data: page.records, offset: Math.max(page.offset ?? 0, -1) };
  }

  const renderRow = useCallback(
    ({ item, index }: { item: LeaderboardRecord; index: number }) => (
      <UserItem
        record={item}
        index={index + 1}
        isCurrentUser={item.user_id === userId}
        campaignName={campaignName}
        containerStyle={['rounded-lg mx-4', { backgroundColor: top3rankColors?.[index] }]}
      />
    ),
    [userId, campaignName, top3rankColors],
  );

  return (
    // As high as an empty list, so that the page around a short one doesn't jump when it has loaded.
    <View style={tw.style('grow min-h-60 py-2', isFullLeaderboard && 'flex-1 pb-0')}>
      <InfiniteList
        service={fetchCampaignLeaderboard}
        renderItem={renderRow}
        getItemKey={keyOf}
        ListEmptyComponent={NoRecords}
        bgColor="transparent"
        // Lies in the scrolling page otherwise, and leaves every finger to that.
        scrollEnabled={isFullLeaderboard}
        fetchOnEndReached={isFullLeaderboard}
      />
    </View>
  );
}
