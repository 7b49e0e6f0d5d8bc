/*
 * Shows one member board as a paged list and, above it, the profile of a chosen member. Each fetch
 * seeds the follow state from the records before the list receives them. Scrolling, fetching at
 * the end and the footer are left to the caller, so the same list serves as a short preview and as
 * a whole board.
 */
import { useCallback, useState } from 'react';
import { useUserStore } from '../../app/user/userStore';
import { followSeeder } from '../../leaderboards/shared/follow/followSeeder';
import { ProfileModal } from '../../leaderboards/shared/profile/ProfileModal';
import { UserItem } from '../../leaderboards/shared/UserItem';
import type { LeaderboardRecord } from '../../leaderboards/types';
import { InfiniteList, type InfiniteListProps } from '../../ui/lists/InfiniteList';
import type { ListStoreRequest } from '../../ui/lists/listStore';
import { tw } from '../../ui/tw';
import { listPage, offsetOf } from '../listPage';
import { FamilyEmptyScreen } from '../parts/FamilyEmptyScreen';
import { ZubiFamilyService } from '../service';
import { useFamily } from '../useFamily';
import type { MemberBoard } from './memberBoard';

interface MemberLeaderboardListingProps
  extends Pick<
    InfiniteListProps<LeaderboardRecord, unknown>,
    'scrollEnabled' | 'fetchOnEndReached' | 'renderCustomFooter'
  > {
  leaderboardTab: MemberBoard;
  /** The name of the tab that the board is of. */
  leaderboardType?: string;
}

/** The members on one board, and who they are. */
export function MemberLeaderboardListing({
  leaderboardTab,
  leaderboardType,
  ...list
}: MemberLeaderboardListingProps) {
  const { familyId } = useFamily();
  // Undefined without a viewer. The check of viewerId further down then keeps a record that has no
  // user_id from matching it and being marked as the current user.
  const viewerId = useUserStore((state) => state.userData?.userId);
  // Null means that no profile is open. A row puts its record here through setProfile, and closing
  // sets null again, which unmounts the modal.
  const [profile, setProfile] = useState<LeaderboardRecord | null>(null);

  async function fetchMemberListing({ offset }: ListStoreRequest) {
    // The seeder is taken before the request leaves and fed once the answer is in, so its two
    // calls stay on either side of the await.
    const seedFollows = followSeeder();
    const page = await ZubiFamilyService.fetchMemberListing({
      familyId,
      leaderboardId: leaderboardTab.key,
      offset: offsetOf(offset),
    });
    seedFollows(page.leaderboard_records);
    return listPage(page.leaderboard_records, page.offset);
  }

  // Opening a profile renders this component again. The memo keeps the row renderer the same
  // meanwhile, and it changes only with the board or the viewer.
  const renderMember = useCallback(
    ({ item, index }: { item: LeaderboardRecord; index: number }) => (
      <UserItem
        isPlatformLeaderboard
        record={item}
        index={index + 1}
        leaderboardTab={leaderboardTab}
        isCurrentUser={!!viewerId && item.user_id === viewerId}
        showUserProfileModal={setProfile}
      />
    ),
    [leaderboardTab, viewerId],
  );

  // Only the exact name 'Hosts' gives "Earn"; a missing name gives "Send".
  const deed = leaderboardType === 'Hosts' ? 'Earn' : 'Send';
  return (
    <>
      <InfiniteList
        {...list}
        service={fetchMemberListing}
        renderItem={renderMember}
        getItemKey={({ user_handle }, index) => `${index}_${user_handle}`}
        ListEmptyComponent={
          <FamilyEmptyScreen text={`${deed} Gifts to appear on Member Leaderboard`} />
        }
        contentContainerStyle={tw.style('grow')}
      />
      {profile && <ProfileModal visible user={profile} closeModal={() => setProfile(null)} />}
    </>
  );
}
