/*
 * Offers to follow the user of a record, as a word in a row or as a sign on a picture.
 * useFollowRecord keeps the state and sends the request, and the component chooses what to draw
 * from that. The viewer's own record gets no button; for somebody followed, the word becomes plain
 * text and the sign goes away.
 */
import { Text, TouchableOpacity } from 'react-native';
import { Toast } from '../../../app/host/Toast';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import type { LeaderboardRecord } from '../../types';
import { useFollowRecord } from './useFollowRecord';

interface FollowButtonProps {
  user: LeaderboardRecord;
  /** A sign on a picture, in place of the word in a row. */
  showImage?: boolean;
  referrer?: string;
  currentScreen?: string;
}

const greet = ({ user_handle }: LeaderboardRecord) =>
  Toast.show(`Ririro! Now following @${user_handle}`, Toast.SHORT);

/** Follows, and never unfollows: for that one opens the user's profile. */
export function FollowButton({
  user,
  showImage = false,
  referrer = 'platform_live_leaderboard',
  currentScreen = 'livestream_leaderboard',
}: FollowButtonProps) {
  // The hook calls `greet` only once the follow has been answered, and not for a user whose
  // follower count is 0 or absent.
  const { isFollowing, isViewer, loadingFollow, follow } = useFollowRecord(user, {
    referrer,
    currentScreen,
    onFollowed: greet,
  });

  if (isViewer) return null;
  if (showImage) {
    if (isFollowing) return null;
    return (
      <Icon
        iconUrl={ImageUrls.FOLLOW_2}
        accessibilityLabel={`Follow ${user.user_handle ?? ''}`.trim()}
        disabled={loadingFollow}
        onPress={follow}
        wrapperStyle={tw.style('p-2')}
      />
    );
  }
  if (isFollowing) return <Text style={tw.style('subHeadBold text-disabled')}>Following</Text>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={12}
      disabled={loadingFollow}
      onPress={follow}
    >
      <Text style={tw.style('subHeadBold text-yellow')}>Follow</Text>
    </TouchableOpacity>
  );
}
