/*
 * Draws one reward as a square picture with an optional lock and time badge, and a label and name
 * below it. Streaks, passes and other rewards share the card, and the flags choose picture size,
 * lock position and which name is shown. Whether it can be pressed depends on handleRewardPress
 * alone.
 */
import { memo } from 'react';
import { Dimensions, Text, TouchableOpacity, View } from 'react-native';
import { convertMstoMinHrsDays } from '../../app/format/durations';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { type StyleInput, tw } from '../../ui/tw';
import type { GamificationReward } from '../types';
import { RewardCardSVG } from './RewardCardSVG';

/** Three cards with their gaps fill the window in which the first one is drawn. */
const CARD_WIDTH = Math.min(452, (Dimensions.get('window').width - 48) / 3);

interface RewardCardProps {
  item: GamificationReward;
  /** Gives the press action of a reward's card. */
  handleRewardPress?: (reward: GamificationReward) => () => void;
  /**
   * Left out, it means locked: the pattern and the lock are then laid over the picture. When set,
   * a streak keeps the pattern, but behind the picture.
   */
  showUnlocked?: boolean;
  isStreak?: boolean;
  isExpressPass?: boolean;
  /** Of the square with the picture. */
  containerStyle?: StyleInput;
}

/**
 * memo compares props by identity, so a containerStyle or handleRewardPress created on each render
 * of the parent makes the card draw again.
 */
export const MemoizedRewardCard = memo(function RewardCard({
  item,
  handleRewardPress,
  showUnlocked = false,
  isStreak = false,
  isExpressPass = false,
  containerStyle,
}: RewardCardProps) {
  const { itemMeta, rewardMeta, expiry = 0 } = item;
  // The small picture is 96 wide but never larger than its square: in a window of 320 the card is
  // (320 - 48) / 3, about 90.7, and the picture shrinks to that.
  const isSmall = isStreak || isExpressPass;
  // Called while rendering, so handleRewardPress must only return the action and not perform it.
  // Without one the card is disabled and has no button role.
  const onPress = handleRewardPress?.(item);

  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      style={tw.style('items-center mr-3', { width: CARD_WIDTH })}
    >
      <View
        style={tw.style(
          'w-full rounded-xl overflow-hidden',
          { height: CARD_WIDTH },
          containerStyle,
        )}
      >
        {isStreak && showUnlocked && <RewardCardSVG style="absolute inset-0" />}
        <StyledImage
          url={itemMeta?.iconUrl}
          resizeMode="contain"
          style={isSmall ? 'w-24 h-24 max-w-full max-h-full' : 'w-full h-full'}
        />
        {!showUnlocked && (
          <>
            <RewardCardSVG style="absolute inset-0" />
            <View
              style={tw.style('absolute inset-x-0 items-center', {
                bottom: isStreak ? CARD_WIDTH / 3 : 8,
              })}
            >
              <Icon iconUrl={ImageUrls.LOCK_SCREEN} iconSize="10" accessibilityLabel="Locked" />
            </View>
          </>
        )}
        {expiry > 0 && (
          // On a bright picture white alone couldn't be read.
          <View
            style={tw.style('absolute top-0 right-0 rounded-bl-lg overflow-hidden bg-black/50')}
          >
            <Text style={tw.style('captionBold text-white bg-white/12 px-2 py-0.5')}>
              {`${convertMstoMinHrsDays({ ms: expiry })} `}
            </Text>
          </View>
        )}
      </View>
      {!!rewardMeta?.text && (
        <View style={tw.style('max-w-full mt-2 px-2 py-0.5 rounded-full bg-disabledText')}>
          <Text numberOfLines={1} style={tw.style('captionBold text-white')}>
            {rewardMeta.text}
          </Text>
        </View>
      )}
      <Text numberOfLines={2} style={tw.style('mt-2 caption2 text-white text-center')}>
        {isStreak ? item.rewardTitle : item.rewardName}
      </Text>
    </TouchableOpacity>
  );
});
