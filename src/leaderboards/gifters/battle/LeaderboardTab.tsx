import { useCallback, useLayoutEffect } from 'react';
import { type Animated, View } from 'react-native';
import { useBattleData } from '../../../app/hooks/useBattleData';
import { useVgData } from '../../../app/hooks/useVgData';
import { useUserStore } from '../../../app/user/userStore';
import type { GifterLeaderboardRecord } from '../../../gifting/data/types';
import { InfiniteList } from '../../../ui/lists/InfiniteList';
import type { ListStore } from '../../../ui/lists/listStore';
import { useStore } from '../../../ui/lists/Provider';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { tw } from '../../../ui/tw';
import { OWN_ROW_HEIGHT } from '../../shared/pinnedPath';
import { usePinnedArea } from '../../shared/usePinnedArea';
import { EmptyScreen } from '../EmptyScreen';
import { OwnRow } from '../OwnRow';
import { UserItem } from '../UserItem';
import { Header } from './Header';
import { type BattleExtra, useBattlePages } from './useBattlePages';
import type { BattleTab } from './useOpinionBattleTabData';

/** Who gives most in a battle, or on one side of it. Needs a list store of its own around it. */
export function LeaderboardTab({ tabData }: { tabData?: BattleTab }) {
  const { isGifterBattle, isCreatorBattle } = useBattleData();
  const { hostId, isHost } = useVgData();
  const userId = useUserStore((state) => state.userData?.userId);
  const { fetchBattleGifters, updatedAt } = useBattlePages(tabData?.key);
  const { data, extraData, isRefreshing, error, nextPageError, fetchData } = useStore(
    (list: ListStore<GifterLeaderboardRecord, BattleExtra>) => list,
  );
  const viewer = extraData?.leaderboardViewer;
  const isListed = data.some((gifter) => gifter.userId === viewer?.userId);
  const { height, offset, onLayout, onScroll } = usePinnedArea();

  const renderItem = useCallback(
    ({ item, index }: { item: GifterLeaderboardRecord; index: number }) => (
      <UserItem
        record={item}
        index={index}
        isCurrentUser={item.userId === userId}
        isHost={item.userId === hostId}
        showInviteButton={false}
      />
    ),
    [userId, hostId],
  );

  return (
    <>
      {isGifterBattle && (
        <Header
          updatedAt={updatedAt}
          isRefreshing={isRefreshing}
          refreshLeaderboard={() => fetchData({ service: fetchBattleGifters })}
        />
      )}
      {/* The viewer's own row is pinned to the lower edge, and no other may show below it. */}
      <SafeAreaViewWrapper underHomeBar={!viewer} style="flex-1">
        <View style={tw.style('flex-1 overflow-hidden')} onLayout={onLayout}>
          <InfiniteList
            service={fetchBattleGifters}
            renderItem={renderItem}
            getItemKey={keyOf}
            onScroll={onScroll}
            contentContainerStyle={[
              tw.style('grow'),
              // The pinned row stays at the lower edge then, and would hide the last one.
              viewer && !isListed && { paddingBottom: OWN_ROW_HEIGHT },
            ]}
            renderListHeader={() => <ListTop offset={offset} />}
            ListEmptyComponent={
              <EmptyScreen
                isHost={isHost}
                battleHostId={isCreatorBattle ? tabData?.key : undefined}
              />
            }
          />
          {viewer && !isRefreshing && !error && !nextPageError && (
            <OwnRow record={viewer} records={data} height={height} offset={offset} />
          )}
        </View>
      </SafeAreaViewWrapper>
    </>
  );
}

const keyOf = ({ userId }: GifterLeaderboardRecord, index: number) => `${index}_${userId}`;

/** A list that gives way to a spinner comes back at its top, and tells of no scrolling then. */
function ListTop({ offset }: { offset: Animated.Value }) {
  useLayoutEffect(() => () => offset.setValue(0), [offset]);
  return null;
}
