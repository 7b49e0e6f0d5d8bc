/*
 * Draws one leaderboard as a scrolling list that loads further pages, with the viewer's own row
 * laid over it. Rows, offset and failure come from the board that is passed in, while requests for
 * more go to the store, whose answer arrives as a new board. Until a first row is there, a loading
 * or error screen stands in for the list, unless no page is left to ask for.
 */
import { useCallback } from 'react';
import {
  ActivityIndicator,
  Animated,
  type FlatList,
  type ListRenderItemInfo,
  View,
} from 'react-native';
import { useVgData } from '../../../app/hooks/useVgData';
import { useUserStore } from '../../../app/user/userStore';
import { useVgStore } from '../../../gifting/data/store';
import type { GifterLeaderboardRecord, GiftingLeaderboard } from '../../../gifting/data/types';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { ListRow } from '../../../ui/lists/ListRow';
import { NextPageError } from '../../../ui/lists/NextPageError';
import { useNextPage } from '../../../ui/lists/useNextPage';
import { theme } from '../../../ui/theme';
import { tw } from '../../../ui/tw';
import { usePinnedArea } from '../../shared/usePinnedArea';
import { EmptyScreen } from '../EmptyScreen';
import { OwnRow } from '../OwnRow';
import { UserItem } from '../UserItem';

const List = Animated.FlatList as typeof FlatList<GifterLeaderboardRecord>;

/** The gifters of a board, and the viewer's own row over them. */
export function Board({ board }: { board: GiftingLeaderboard }) {
  const { id, records, viewerInfo, loading, hasFailed = false } = board;
  // An offset of -1 marks the end. Any from 0 up is where the next page starts, so 0 still counts
  // as more to come.
  const hasNextPage = board.offset > -1;
  const isAllLoading = useVgStore((state) => state.leaderboardLoading);
  const { isFeedVg, isSuperPolice } = useVgData();
  const userId = useUserStore((state) => state.userData?.userId);
  // Super police get the rows as a host does. The empty screen below goes by board.isHost alone.
  const isHost = board.isHost || isSuperPolice;

  const fetchNextPage = () => {
    // The check sits here because the end of the list, the retry in the footer and the error
    // screen all call this function. On a finished board it does nothing.
    if (hasNextPage) useVgStore.getState().fetchMoreLeaderboard(id, isFeedVg);
  };
  const listEvents = useNextPage<GifterLeaderboardRecord>(
    { data: records, isRefreshing: loading, hasFailed },
    fetchNextPage,
  );
  const { height, offset, onLayout, onScroll } = usePinnedArea();

  // Both callbacks stay the same until the role or the user changes, so a draw caused by loading
  // alone hands each row the same renderItem.
  const renderItem = useCallback(
    ({ item, index }: { item: GifterLeaderboardRecord; index: number }) => (
      <UserItem
        record={item}
        index={index}
        isHost={isHost}
        isCurrentUser={item.userId === userId}
      />
    ),
    [isHost, userId],
  );
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<GifterLeaderboardRecord>) => (
      <ListRow item={item} index={index} renderItem={renderItem} />
    ),
    [renderItem],
  );

  // The first pages may bring nobody. "Be the first" would be wrong then.
  if (!records.length && hasNextPage) {
    // While all boards are being fetched, an older failure gives way to the loading screen. The
    // retry goes on with this board's next page and does not fetch the boards anew.
    return hasFailed && !isAllLoading ? (
      <ErrorScreen onRefresh={fetchNextPage} />
    ) : (
      <LoadingScreen />
    );
  }
  // This outer view is the one that is measured and that clips. OwnRow comes after the list in it
  // and so lies on top.
  return (
    <View style={tw.style('flex-1 overflow-hidden')} onLayout={onLayout}>
      <List
        {...listEvents}
        {...aboveHomeBar}
        nestedScrollEnabled
        data={records}
        renderItem={renderRow}
        keyExtractor={({ userId, userMeta }) => userId + userMeta?.userHandle}
        // Fills a tall phone at once.
        initialNumToRender={15}
        onEndReachedThreshold={2}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={tw.style('grow')}
        ListEmptyComponent={<EmptyScreen isHost={board.isHost} />}
        ListFooterComponent={
          hasFailed ? (
            <NextPageError onRetry={fetchNextPage} />
          ) : loading ? (
            <ActivityIndicator color={theme.colors.secondary} style={tw.style('m-2')} />
          ) : null
        }
      />
      {viewerInfo && (
        <OwnRow record={viewerInfo} records={records} height={height} offset={offset} />
      )}
    </View>
  );
}
