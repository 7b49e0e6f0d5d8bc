/*
 * Lists the ranked users of a board, with the first three on a podium in the list's header. Rows
 * and podium have different sources: the list hands the rows to renderItem, while the header reads
 * the page from the list store. The props, the key and the text for an empty list also serve the
 * list of videos.
 */
import { memo, useCallback } from 'react';
import { useUserStore } from '../../../app/user/userStore';
import { InfiniteList } from '../../../ui/lists/InfiniteList';
import type { ListStoreService } from '../../../ui/lists/listStore';
import { useStore } from '../../../ui/lists/Provider';
import { LeaderboardPedestal } from '../../shared/podium/LeaderboardPedestal';
import { UserItem } from '../../shared/UserItem';
import type { LeaderboardPage, LeaderboardRecord, LeaderboardTabConfig } from '../../types';
import type { BoardList } from './boardPages';

export interface RankedListProps {
  service: ListStoreService<LeaderboardRecord, LeaderboardPage>;
  leaderboardTab: LeaderboardTabConfig;
  showUserProfileModal: (record: LeaderboardRecord) => void;
}

export const NO_RECORDS = 'No Records';

/** One user may have several videos on a board. */
export const keyOf = ({ user_handle }: LeaderboardRecord, index: number) =>
  `${index}_${user_handle}`;

const ON_PODIUM = 3;

/** The first three on a podium, the others below it. */
export const RankedUsers = memo(function RankedUsers({ service, ...look }: RankedListProps) {
  const { leaderboardTab, showUserProfileModal } = look;
  const userId = useUserStore((state) => state.userData?.userId);
  // The first three stay in the list and render nothing, so an index still gives the place: index
  // 3 becomes number 4.
  const renderItem = useCallback(
    ({ item, index }: { item: LeaderboardRecord; index: number }) =>
      index < ON_PODIUM ? null : (
        <UserItem
          record={item}
          index={index + 1}
          isCurrentUser={item.user_id === userId}
          leaderboardTab={leaderboardTab}
          showUserProfileModal={showUserProfileModal}
        />
      ),
    [userId, leaderboardTab, showUserProfileModal],
  );
  return (
    <InfiniteList
      service={service}
      renderItem={renderItem}
      getItemKey={keyOf}
      noDataText={NO_RECORDS}
      renderListHeader={() => <FirstThree {...look} />}
    />
  );
});

function FirstThree(look: Omit<RankedListProps, 'service'>) {
  // The podium subscribes by itself, so a new page reaches it even when the memoized list around
  // it has no reason to render. Before the first page it gets an empty array.
  const page = useStore((list: BoardList) => list.extraData);
  return (
    <LeaderboardPedestal
      {...look}
      showRank
      items={page?.leaderboard_records?.slice(0, ON_PODIUM) ?? []}
    />
  );
}
