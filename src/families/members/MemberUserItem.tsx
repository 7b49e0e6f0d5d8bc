/*
 * Draws one member with an optional photo, the handle and a mark for the owner. Whether the member
 * is the viewer decides both the highlight of the row and whether a follow button is there.
 */
import { Text, View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useUserStore } from '../../app/user/userStore';
import { useFollowUser } from '../../leaderboards/shared/follow/useFollowUser';
import { ViewerCTA } from '../../leaderboards/shared/follow/ViewerCTA';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { FamilyMember } from '../types';

const ALL_MEMBERS = 'Zubi Family All Members';

/** Somebody of the family, whom the viewer may follow. */
export function MemberUserItem({ record }: { record: FamilyMember }) {
  const { userId, userHandle, profilePic, isOwner } = record;
  // The selector returns a boolean, so a change in the user store renders this row again only if
  // that answer changes.
  const isViewer = useUserStore((state) => state.userData?.userId === userId);
  const { livestreamId } = useLivestreamData();
  // Called for the viewer's own row too, since hooks must run on every render; only the button is
  // left out there.
  const { isFollowing, follow } = useFollowUser(userId, {
    liveStreamId: livestreamId,
    currentScreen: ALL_MEMBERS,
    referrer: ALL_MEMBERS,
  });

  // The other rows have a black border of the same width, which keeps their content in line with
  // the highlighted one.
  return (
    <View
      style={tw.style(
        'flex-row items-center px-4 py-3 border-l-4',
        isViewer ? 'border-banner bg-[#012661]' : 'border-black bg-black',
      )}
    >
      <Text style={tw.style('body2 text-white w-5')}>•</Text>
      {!!profilePic && <StyledImage url={profilePic} style="w-10 h-10 rounded-full mr-3" />}
      <View style={tw.style('flex-1 mr-2')}>
        <Text numberOfLines={1} style={tw.style('body2Bold text-white')}>
          @{userHandle}
        </Text>
        {isOwner && <Text style={tw.style('caption text-disabled')}>Owner</Text>}
      </View>
      {!isViewer && <ViewerCTA isFollowing={isFollowing} onPress={follow} />}
    </View>
  );
}
