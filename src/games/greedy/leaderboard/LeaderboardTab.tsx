/*
 * Loads one board by its tab's key and shows its records as a scrolling list, with the viewer's
 * own row in a PinnedRow on top. LeaderboardTab settles error and loading first, so Board and
 * TabChangeEvent mount only once there is a page. Board looks up the viewer among the records, and
 * that place decides both the pinned row's index and the space left below the list.
 */
import { useCallback } from 'react';
import { Animated, type FlatList, type ListRenderItemInfo, View } from 'react-native';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useUserStore } from '../../../app/user/userStore';
import { EmptyScreen } from '../../../leaderboards/gifters/EmptyScreen';
import { LiveLeaderboardService } from '../../../leaderboards/service';
import { followSeeder } from '../../../leaderboards/shared/follow/followSeeder';
import { PinnedRow } from '../../../leaderboards/shared/PinnedRow';
import { UserItem } from '../../../leaderboards/shared/UserItem';
import { usePinnedArea } from '../../../leaderboards/shared/usePinnedArea';
import type { LeaderboardPage, LeaderboardRecord } from '../../../leaderboards/types';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { type StyleInput, tw } from '../../../ui/tw';
import type { GreedyLeaderboardTabItem } from './gameTabs';
import { TabChangeEvent } from './TabChangeEvent';

interface LeaderboardTabProps {
  item: GreedyLeaderboardTabItem;
  /**
   * The tab's index, which TabChangeEvent compares with the tab that has come to rest.
   */
  i: number;
  /** Of each row. */
  containerStyle?: StyleInput;
}

export function LeaderboardTab({ item, i, containerStyle }: LeaderboardTabProps) {
  const { data, error, reload } = useFetchData(loadBoard, { fetchParams: item.key });
  if (error) return <ErrorScreen bgColor="transparent" onRefresh={reload} />;
  if (!data) return <LoadingScreen bgColor="transparent" />;
  return (
    <>
      <TabChangeEvent leaderboard={data} tabIndex={i} tabItem={item} />
      <Board page={data} leaderboardTab={item} containerStyle={containerStyle} />
    </>
  );
}

/** These boards come whole. */
async function loadBoard(leaderboardId: string) {
  // The seeder is made before the request goes out and gets the records once they are in. If the
  // request fails, the await throws, nothing is seeded, and the error reaches LeaderboardTab.
  const seedFollows = followSeeder();
  const page = await LiveLeaderboardService.fetchLiveLeaderboard({ leaderboardId, isFeedVg: true });
  seedFollows(page.leaderboard_records);
  return page;
}

interface BoardProps {
  page: LeaderboardPage;
  leaderboardTab: GreedyLeaderboardTabItem;
  containerStyle?: StyleInput;
}

/**
 * The cast gives the animated list its record type, so that renderItem and keyExtractor are
 * checked against LeaderboardRecord. It changes nothing at run time.
 */
const List = Animated.FlatList as typeof FlatList<LeaderboardRecord>;

function Board({ page, leaderboardTab, containerStyle }: BoardProps) {
  // A page without records counts as an empty list, which brings up the EmptyScreen. Without
  // viewer_info there is no pinned row and no extra space.
  const { leaderboard_records: records = [], viewer_info: viewer } = page;
  const userId = useUserStore((state) => state.userData?.userId);
  const { height, offset, onLayout, onScroll } = usePinnedArea();
  // The index in the list, not the rank: a viewer in the third row gets 2, and one who isn't
  // listed gets -1. With -1 the list ends in pb-16, as much as the h-16 of the pinned row that
  // covers it. The ids are compared as strings, because the store's userId is one.
  const ownPlace = records.findIndex(({ user_id }) => String(user_id) === userId);

  // Stays the same function until the user, the tab or the row style changes, so that a render of
  // Board for another reason doesn't hand the list a new renderItem.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<LeaderboardRecord>) => (
      <UserItem
        isPlatformLeaderboard
        record={item}
        index={index}
        isCurrentUser={String(item.user_id) === userId}
        leaderboardTab={leaderboardTab}
        containerStyle={containerStyle}
        showUserProfileModal={() => {}}
      />
    ),
    [userId, leaderboardTab, containerStyle],
  );

  return (
    <View style={tw.style('flex-1 overflow-hidden')} onLayout={onLayout}>
      <List
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        data={records}
        renderItem={renderItem}
        keyExtractor={({ user_id, user_handle }) => `${user_id}${user_handle}`}
        scrollEventThrottle={16}
        onScroll={onScroll}
        // The viewer's row would hide the last one for good.
        contentContainerStyle={tw.style('grow', viewer && ownPlace < 0 && 'pb-16')}
        ListEmptyComponent={<EmptyScreen isHost />}
      />
      {viewer && (
        <PinnedRow index={ownPlace} height={height} offset={offset}>
          <UserItem
            isPlatformLeaderboard
            isCurrentUser
            // 0 says that there is no place.
            record={{ ...viewer, rank: viewer.rank || undefined }}
            index={100}
            leaderboardTab={leaderboardTab}
            containerStyle="h-16 my-0 bg-purpleGreedyLeaderboard border-transparent"
            showUserProfileModal={() => {}}
          />
        </PinnedRow>
      )}
    </View>
  );
}
