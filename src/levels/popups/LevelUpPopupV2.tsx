/*
 * Shows the title, the rewards and two ways out over the whole screen. Both end in the same close
 * function: the close button calls it at once and leaves the rewards uncollected, while the
 * collect button passes it on to useCollectAll, which calls it only once the request is done and
 * the popup is still open.
 */
import { Text, View } from 'react-native';
import { CloseButton } from '../../items/rewards/CloseButton';
import { Button } from '../../ui/Button';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import type { Standing } from '../trackLevels';
import type { CurrentReward, UnclaimedRewardsConfig } from '../types';
import { RewardGrid } from './RewardGrid';
import { useCollectAll } from './useCollectAll';
import { useGreeting } from './useGreeting';

interface LevelUpPopupV2Props extends Standing {
  currentRewards?: readonly CurrentReward[];
  unclaimedRewardsConfig?: UnclaimedRewardsConfig;
}

/** The greeting whose rewards wait to be collected, all at once. */
export function LevelUpPopupV2({
  currentRewards = [],
  unclaimedRewardsConfig: texts,
  ...standing
}: LevelUpPopupV2Props) {
  // The props not named above make up the standing, which is reported once, on mount.
  const close = useGreeting(standing);
  // A failed request leaves the popup open. From the second press on, the hook first asks which
  // rewards still wait.
  const collectAll = useCollectAll(currentRewards, close);

  return (
    <View accessibilityViewIsModal style={tw.style('absolute inset-0 bg-black')}>
      <SafeAreaViewWrapper>
        <View style={tw.style('flex-1 justify-between gap-4 py-4')}>
          <View style={tw.style('px-4 gap-1')}>
            <Text style={tw.style('heading text-white text-center')}>{texts?.title}</Text>
            <Text style={tw.style('body2 text-white text-center')}>{texts?.subTitle}</Text>
          </View>
          <RewardGrid rewards={currentRewards} />
          <View style={tw.style('px-4')}>
            <Button
              text="Collect All"
              onClick={collectAll}
              bgColour="banner"
              textColor="white"
              textSize="body1"
              containerStyle="h-12 rounded-full"
            />
            <CloseButton onClick={close} />
          </View>
        </View>
      </SafeAreaViewWrapper>
    </View>
  );
}
