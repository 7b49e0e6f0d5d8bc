/*
 * Draws the head of the profile: portrait and badge, name and handle, the follow part and, for a
 * gift comment, the gift's text and picture. Most of it comes from the fetched record. The streak
 * flag comes from the host's data and the fresh follow from the caller, so a follow made in the
 * open sheet shows without fetching the record again.
 */
import { Text, View } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { getUserId } from '../../app/user/identity';
import { GamificationBadges } from '../../leaderboards/shared/badges/GamificationBadges';
import { Portrait } from '../../leaderboards/shared/Portrait';
import { Button } from '../../ui/Button';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { GiftText } from './GiftText';
import type { MiniProfileRecord } from './types';
import { useMiniProfileData } from './useMiniProfileData';

/** Beside the name, for the picture and the follow button. */
const PROFILE_PIC_AND_FOLLOW_WIDTH = 190;

/** The kinds of verification that have a badge. */
const VERIFIED: unknown[] = [1, 13];

interface UserProfileProps {
  data: MiniProfileRecord;
  /**
   * Compared with the viewer's own id. When they are equal, neither "Follow" nor "Following" is
   * drawn.
   */
  memberId: string;
  /** Since the sheet was opened. */
  isFollowed: boolean;
  /**
   * Called by the button alone, which is there only while "isFollowed" is false, "f" is exactly
   * "0" and the member isn't the viewer. A record without "f" therefore shows "Following" and
   * can't lead here.
   */
  onFollow: () => void;
}

export function UserProfile({ data, memberId, isFollowed, onFollow }: UserProfileProps) {
  // A flag that the host leaves out counts as off, since its negation is what the badges get.
  const { isLiveStreakEnabled } = useMiniProfileData();
  // Limits the column of name and handle: a width of 390 leaves it at most 390 - 190 = 200, and
  // what is longer is cut to one line.
  const { width } = useOrientation();
  // A record without a user still draws: the empty object makes the name, handle and picture
  // undefined instead of failing on the first read.
  const { user = {}, comment, gamification } = data;
  // May be undefined even for a gift, and then the gift's text stands without a picture.
  const giftUrl = comment?.content?.giftMeta?.thumb;

  return (
    <View style={tw.style('p-4')}>
      <View style={tw.style('flex-row items-center')}>
        <View>
          <Portrait url={user.pu} gamification={gamification} size={56} />
          {VERIFIED.includes(user.vp) && (
            <StyledImage
              url={user.badgeUrl}
              accessibilityLabel="Verified"
              style="absolute right-0 bottom-0 w-4 h-4"
            />
          )}
        </View>
        <View
          style={tw.style('grow shrink ml-4 mr-3', {
            maxWidth: width - PROFILE_PIC_AND_FOLLOW_WIDTH,
          })}
        >
          <View style={tw.style('flex-row items-center')}>
            <Text numberOfLines={1} style={tw.style('body2 shrink')}>
              {user.n}
            </Text>
            <GamificationBadges
              gamification={gamification}
              isLiveStreakDisabled={!isLiveStreakEnabled}
            />
          </View>
          <Text numberOfLines={1} style={tw.style('subHead text-disabled')}>
            {user.h && `@${user.h}`}
          </Text>
        </View>
        {memberId !== getUserId() &&
          (isFollowed || user.f !== '0' ? (
            <Text style={tw.style('subHeadBold px-3 py-2 rounded-md bg-surface text-disabled')}>
              Following
            </Text>
          ) : (
            <Button
              text="Follow"
              testId="mp-follow-button"
              onClick={onFollow}
              containerStyle="px-4"
            />
          ))}
      </View>
      {comment?.type === 'VIRTUAL_GIFT' && (
        <View style={tw.style('flex-row items-center justify-between mt-4')}>
          <GiftText comment={comment} />
          {giftUrl && <StyledImage url={giftUrl} resizeMode="contain" style="w-[88px] h-[88px]" />}
        </View>
      )}
    </View>
  );
}
