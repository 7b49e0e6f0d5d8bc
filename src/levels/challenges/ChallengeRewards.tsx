/*
 * Shows the rewards of one challenge in a carousel, each with its picture, name and, if it has
 * one, the time it lasts. Whether the challenge is complete decides for all of them together if
 * they are shaded and locked. A press puts the reward into the shared `selectedRewardAtom` and
 * tells the event.
 */
import { useSetAtom } from 'jotai';
import { Text, View } from 'react-native';
import { convertMstoMinHrsDays } from '../../app/format/durations';
import type { GamificationReward } from '../../items/types';
import { selectedRewardAtom } from '../../items/values';
import { Expiry } from '../../ui/Expiry';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { ITEM_LENGTH, LevelCarousel } from '../parts/LevelCarousel';
import { isComplete } from '../tasks/taskLook';
import { trackChallenges } from './trackChallenges';
import type { Challenge } from './types';

/**
 * Grown by half in the middle, an icon takes 0.45 × 1.5 = 0.675 of an item's length. A name there
 * takes up to 0.8 × 1.5 = 1.2, or 0.6 to each side, and the neighbour's reaches 0.4 towards it:
 * together just one length.
 */
const ICON_LENGTH = ITEM_LENGTH * 0.45;
/** A wider one would run into its neighbour's, when it is in the middle. */
const NAME_LENGTH = ITEM_LENGTH * 0.8;

/** What a challenge brings, locked until it is done. */
export function ChallengeRewards({ challenge }: { challenge: Challenge }) {
  const { type, rewards = [] } = challenge;
  const select = useSetAtom(selectedRewardAtom);
  const isTaskCompleted = isComplete(challenge);

  return (
    <LevelCarousel
      data={rewards}
      onItemPress={(reward) => {
        // The reward itself doesn't tell whether its challenge is done, so the flag goes along
        // with it. It is a copy from the moment of the press, and a later change of the challenge
        // doesn't reach it.
        select({ ...reward, isTaskCompleted });
        trackChallenges('Reward', reward.rewardId, type);
      }}
      renderItemContent={(reward) => <RewardContent reward={reward} isLocked={!isTaskCompleted} />}
    />
  );
}

/** Half as large again in the middle, it just fits into its place on the smallest phones. */
const RewardContent = ({ reward, isLocked }: { reward: GamificationReward; isLocked: boolean }) => (
  <View style={tw.style('items-center')}>
    <View style={{ width: ICON_LENGTH, height: ICON_LENGTH }}>
      <StyledImage
        url={reward.itemMeta?.iconUrl}
        resizeMode="contain"
        style={tw.style('w-full h-full')}
      />
      {isLocked && (
        <LinearGradientBg
          gradientBgColor={SHADE}
          gradientOpacity={SHADE_OPACITY}
          style={tw.style(
            'absolute inset-0 items-center justify-end pb-1 rounded-lg overflow-hidden',
          )}
        >
          <Icon iconUrl={ImageUrls.LOCK_SCREEN} iconSize="5" />
        </LinearGradientBg>
      )}
    </View>
    <Text numberOfLines={1} style={tw.style('caption text-white', { maxWidth: NAME_LENGTH })}>
      {reward.rewardName}
    </Text>
    {!!reward.expiry && (
      <Expiry
        text={convertMstoMinHrsDays({ ms: reward.expiry, withSpace: true })}
        style="bg-surface rounded-full px-1.5 mt-0.5"
        textStyle="overline"
      />
    )}
  </View>
);

/**
 * Colours and opacities belong together entry by entry, so both lists need the same length. They
 * may stand below the component, as it reads them only when it renders.
 */
const SHADE = ['black', 'black', 'black'];
const SHADE_OPACITY = [0, 0.1, 0.8];
