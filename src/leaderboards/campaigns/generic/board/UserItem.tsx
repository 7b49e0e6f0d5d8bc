/*
 * Draws one user of a campaign's board: the shared profile row, with the score under the handle
 * and a follow button beside it.
 */
import { useLivestreamData } from '../../../../app/hooks/useLivestreamData';
import { Coin } from '../../../../ui/Coin';
import { useFollowUser } from '../../../shared/follow/useFollowUser';
import { ViewerCTA } from '../../../shared/follow/ViewerCTA';
import { ProfileRow, type ProfileRowProps } from '../../shared/ProfileRow';

interface UserItemProps
  extends Pick<ProfileRowProps, 'record' | 'index' | 'isCurrentUser' | 'containerStyle'> {
  campaignName: string;
}

export function UserItem({ campaignName, ...row }: UserItemProps) {
  const { user_id, score } = row.record;
  // Runs for the viewer's own row as well, since a hook can't be called conditionally; only the
  // button is left out there.
  const { follow, isFollowing } = useFollowUser(user_id, {
    liveStreamId: useLivestreamData().livestreamId,
    currentScreen: campaignName,
    referrer: campaignName,
  });
  // A score that is 0 or missing gives null, so no coin is drawn.
  return (
    <ProfileRow
      {...row}
      board="campaign"
      referrer={campaignName}
      underHandle={score ? <Coin amount={score} iconSize="3" textSize="subHeadSemiBold" /> : null}
    >
      {!row.isCurrentUser && <ViewerCTA isFollowing={isFollowing} onPress={follow} />}
    </ProfileRow>
  );
}
