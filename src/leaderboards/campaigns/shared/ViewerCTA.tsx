/*
 * Draws the button to follow a user, with its word and colour taken from the state that
 * useFollowUser reports, and each press handed to its follow(). With a video it is a coloured word
 * after a dot, otherwise a bordered box.
 */
import { Text, TouchableOpacity } from 'react-native';
import { tw } from '../../../ui/tw';
import { useFollowUser } from '../../shared/follow/useFollowUser';

interface ViewerCTAProps {
  userId?: string;
  liveStreamId?: string;
  currentScreen?: string;
  referrer: string;
  /** Where there is one, the button is a word in the line of its score. */
  hasVideo?: boolean;
  color?: 'primary' | 'yellow';
}

/** Follows, or unfollows again. */
export function ViewerCTA({
  userId,
  hasVideo = false,
  color = hasVideo ? 'yellow' : 'primary',
  ...from
}: ViewerCTAProps) {
  // from carries the live stream, screen and referrer, which tell where the follow was made.
  const { follow, isFollowing } = useFollowUser(userId, from);
  const word = isFollowing ? 'Following' : 'Follow';
  // Once followed, the word turns "disabled", while the box keeps its border in the given colour.
  const textColor = `text-${isFollowing ? 'disabled' : color}`;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={8}
      onPress={() => follow()}
      style={
        !hasVideo &&
        tw.style('min-w-18 mt-0.5 px-2 py-0.5 items-center border bg-black', `border-${color}`)
      }
    >
      {hasVideo ? (
        <Text style={tw.style('captionBold text-disabled')}>
          {'• '}
          <Text style={tw.style(textColor)}>{`${word} `}</Text>
        </Text>
      ) : (
        <Text style={tw.style('caption', textColor)}>{word}</Text>
      )}
    </TouchableOpacity>
  );
}
