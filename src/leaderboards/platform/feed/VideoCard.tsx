/*
 * Draws one ranked video as a pressable card, with its place at the top and the maker, the play
 * count and the score along the bottom. A press on the card hands the record, the board's id and
 * the place to OpenTopSupporterVideoFeed, together with the callback for showing a profile. The
 * follow button is a component of its own, with its own hooks and its own press.
 */
import { Pressable, Text, TouchableOpacity, View } from 'react-native';
import { abbreviateNumber } from '../../../app/format/numbers';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { useFollowUser } from '../../shared/follow/useFollowUser';
import { MetricItem } from '../../shared/MetricItem';
import type { LeaderboardLook, LeaderboardRecord } from '../../types';
import { OpenTopSupporterVideoFeed } from './OpenTopSupporterVideoFeed';

interface VideoCardProps {
  record: LeaderboardRecord;
  /** The video's place, from 1. */
  index: number;
  /**
   * Goes to MetricItem as its look, so it settles how the score is written and which icon stands
   * before it.
   */
  leaderboardTab: LeaderboardLook;
  leaderboardId: string;
  showUserProfileModal: (record: LeaderboardRecord) => void;
}

/**
 * Sent with a follow both as the current screen and as the referrer.
 */
const FEED = 'ForYouFeed';
/** Keeps words readable on any picture. */
const SHADE = 'bg-black/40';

/** A ranked video, two of which stand side by side. */
export function VideoCard({
  record,
  index,
  leaderboardTab,
  leaderboardId,
  showUserProfileModal,
}: VideoCardProps) {
  const { user_id, user_handle, profile_pic, post_meta } = record;
  const open = useOneAtATime(() =>
    OpenTopSupporterVideoFeed(record, leaderboardId, index, showUserProfileModal),
  );

  // Places count from 1, so the odd ones are the left cards of each pair and carry the gap: 1 and
  // 3 get the margin, 2 and 4 don't. The place is padded to two digits, so 7 reads #07 and 100
  // stays #100. An empty thumb falls back to the profile picture just as a missing one does, and a
  // missing view count reads as 0.
  return (
    <Pressable
      style={tw.style(
        'flex-1 max-w-[50%] h-[217px] justify-between rounded-lg overflow-hidden bg-surface',
        index % 2 === 1 && 'mr-3',
      )}
      onPress={open}
    >
      <StyledImage url={post_meta?.thumb || profile_pic} style="absolute inset-0" />
      <Text style={tw.style('body2Bold self-end m-2 px-1 rounded text-white', SHADE)}>
        #{String(index).padStart(2, '0')}
      </Text>
      <View style={tw.style('flex-row items-end justify-between gap-2 p-2', SHADE)}>
        <View style={tw.style('shrink items-start')}>
          <Text numberOfLines={1} style={tw.style('captionBold text-white')}>
            @{user_handle}
          </Text>
          <FollowVideoMaker userId={user_id} />
        </View>
        <View style={tw.style('items-end')}>
          <View style={tw.style('flex-row items-center')}>
            <Icon iconUrl={ImageUrls.PLAY} iconSize="3" rightMargin="1" />
            <Text style={tw.style('caption text-white')}>
              {abbreviateNumber(post_meta?.viewCount ?? 0)}
            </Text>
          </View>
          <MetricItem score={record.score} look={leaderboardTab} />
        </View>
      </View>
    </Pressable>
  );
}

function FollowVideoMaker({ userId }: { userId?: string }) {
  const { livestreamId } = useLivestreamData();
  const { follow, isFollowing } = useFollowUser(userId, {
    liveStreamId: livestreamId,
    currentScreen: FEED,
    referrer: FEED,
  });
  // The inner button takes the touch, so following doesn't also open the video. The arrow function
  // keeps the press event from reaching follow as an argument.
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={() => follow()}>
      <Text style={tw.style('captionBold text-yellow')}>
        {isFollowing ? 'Following' : 'Follow'}
      </Text>
    </TouchableOpacity>
  );
}
