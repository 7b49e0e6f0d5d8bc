/*
 * Turns the shared `selectedRewardAtom` into a full-screen overlay: a reward in it mounts the
 * popup, and writing null, from the close button or the hardware back, takes it away. The texts
 * come from `rewardLines`, which gets the reward and what the page knows of its goal. The picture
 * comes from the reward's `itemMeta`, as a looping video where one can be played and as a still
 * image otherwise.
 */
import { useAtom } from 'jotai';
import { Text, View } from 'react-native';
import { useBackHandler } from '../../app/router/useBackHandler';
import { isVideoPlayerAvailable, VideoPlayer } from '../../ui/hostViews/VideoPlayer';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { GamificationReward } from '../types';
import { selectedRewardAtom } from '../values';
import { CloseButton } from './CloseButton';
import { type RewardGoal, rewardLines } from './rewardLines';

/** Shows the reward of `selectedRewardAtom`, if there is one, over the whole screen. */
export function RewardPopup(goal: RewardGoal) {
  // The props are themselves the goal, so a page without one renders the popup bare and
  // `rewardLines` gets an empty object.
  const [reward, select] = useAtom(selectedRewardAtom);
  // Called with false while nothing is selected, since a hook may not stand behind the early null.
  useTapShield(!!reward);
  return reward && <OpenReward reward={reward} goal={goal} close={() => select(null)} />;
}

interface OpenRewardProps {
  reward: GamificationReward;
  goal: RewardGoal;
  close: () => void;
}

function OpenReward({ reward, goal, close }: OpenRewardProps) {
  useBackHandler({
    // A new function each time: so it comes before the back listener of a video that is shown later.
    onBackPressed: () => {
      close();
      // True marks the press as handled, so the listener of the page underneath is not reached.
      return true;
    },
  });

  return (
    <View testID="reward-popup" accessibilityViewIsModal style={tw.style('absolute inset-0')}>
      <LinearGradientBg
        gradientBgColor={SHADE}
        gradientOpacity={SHADE_OPACITY}
        style={tw.style('flex-1 bg-black/80')}
      >
        <SafeAreaViewWrapper style="flex-1">
          <View style={tw.style('flex-1 center-v px-8')}>
            <View style={tw.style('w-full h-[45%] max-h-72 mb-6')}>
              <RewardPicture {...reward.itemMeta} />
            </View>
            {rewardLines(reward, goal).map((line, place) => (
              <Text
                key={line}
                style={tw.style(
                  'text-center',
                  place ? 'body2 text-primaryWhite mt-2' : 'title text-white',
                )}
              >
                {line}
              </Text>
            ))}
          </View>
          <View style={tw.style('border-t border-white/20 px-4 py-2')}>
            <CloseButton onClick={close} />
          </View>
        </SafeAreaViewWrapper>
      </LinearGradientBg>
    </View>
  );
}

/**
 * A reward without `itemMeta` spreads to no props at all and ends in the image branch.
 */
function RewardPicture({ previewVideoUrl, iconUrl }: NonNullable<GamificationReward['itemMeta']>) {
  return previewVideoUrl && isVideoPlayerAvailable ? (
    <VideoPlayer
      url={previewVideoUrl}
      repeatVideo
      disablePlayPause
      resizeMode="contain"
      resumeOnAppStateActive
    />
  ) : (
    <StyledImage url={iconUrl} resizeMode="contain" style="w-full h-full" />
  );
}

// Grows down to three fifths of the height, and stays.
const SHADE = Array(5).fill('black');
const SHADE_OPACITY = [0.36, 0.43, 0.5, 0.57, 0.57];
