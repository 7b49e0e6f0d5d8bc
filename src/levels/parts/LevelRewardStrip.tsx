import { useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { FlatList, Text, View } from 'react-native';
import { MemoizedRewardCard } from '../../items/rewards/RewardCard';
import type { GamificationReward } from '../../items/types';
import { selectedRewardAtom } from '../../items/values';
import { tw } from '../../ui/tw';
import { type Standing, trackLevels } from '../trackLevels';

interface LevelRewardStripProps extends Standing {
  /** Without it the heading names the level, if there is one. */
  heading?: string;
  rewardsList: readonly GamificationReward[];
  nextLevelId?: number;
  showUnlocked?: boolean;
  /** The reward's popup says what is missing for it. */
  showGoalProgressTextPopup?: boolean;
}

/** What a level brings. A press on a reward opens the page's reward popup. */
export function LevelRewardStrip({
  heading,
  rewardsList,
  nextLevelId,
  showUnlocked,
  showGoalProgressTextPopup = true,
  userXp,
  userLevel,
}: LevelRewardStripProps) {
  const select = useSetAtom(selectedRewardAtom);
  const open = useCallback(
    (reward: GamificationReward) => () => {
      select({ ...reward, showGoalProgressTextPopup });
      trackLevels({ widgetClicked: 'Reward', widgetMeta: reward.rewardId }, { userXp, userLevel });
    },
    [select, showGoalProgressTextPopup, userXp, userLevel],
  );

  return (
    <View testID="mission-zubi-reward" style={tw.style('mt-5')}>
      <Text style={tw.style('title text-white px-4 mb-3')}>
        {heading || (nextLevelId ? `Level ${nextLevelId} Rewards` : 'Rewards')}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={rewardsList}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <MemoizedRewardCard item={item} handleRewardPress={open} showUnlocked={showUnlocked} />
        )}
        contentContainerStyle={tw.style('pl-4')}
      />
    </View>
  );
}

// Two rewards of one level may be alike.
const keyOf = (_: GamificationReward, index: number) => String(index);
