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
  return (
    <ProfileRow
      {...row}
      board="campaign"
      referrer={campaignName}
      underHandle={score ? <Coin amount={score} iconSize="3" textSize="subHeadSemiBold" /> : null}
    >
      {!row.isCurrentUser && <Follow userId={user_id} campaignName={campaignName} />}
    </ProfileRow>
  );
}

/** Apart from the row, which needn't be drawn again whenever somebody is followed. */
function Follow({ userId, campaignName }: { userId?: string; campaignName: string }) {
  const { follow, isFollowing } = useFollowUser();
  const { livestreamId } = useLivestreamData();
  return (
    <ViewerCTA
      isFollowing={isFollowing(userId)}
      onPress={() => follow(userId, livestreamId, campaignName, campaignName)}
    />
  );
}
