/*
 * Lays rewards out in a horizontal list and, on a press, writes the chosen one to
 * `selectedRewardAtom`. That atom is the only link to the popup: the list neither renders it nor
 * knows whether the page has one. With `isExpressPass` the heading and the press handler are left
 * out and the list plays by itself.
 */
import { useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { Text, View } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { type StyleInput, tw } from '../../ui/tw';
import type { GamificationReward } from '../types';
import { selectedRewardAtom } from '../values';
import { MemoizedRewardCard } from './RewardCard';

interface RewardsListProps {
  rewards?: readonly GamificationReward[];
  isStreak?: boolean;
  /** Moves on by itself, and opens nothing. */
  isExpressPass?: boolean;
  /** Of the squares with the pictures. */
  containerStyle?: StyleInput;
  /** Names the feature where the list reports a failure. */
  indexPrefix?: string;
}

/** Rewards side by side. A press on one opens the popup of the page, where that has one. */
export function RewardsList({
  rewards,
  isStreak,
  isExpressPass = false,
  containerStyle,
  indexPrefix = 'reward',
}: RewardsListProps) {
  // Takes the setter alone, so a selection does not render the list again.
  const select = useSetAtom(selectedRewardAtom);
  // Takes the reward first and returns the press handler. The copy clears the goal flag, so the
  // popup leaves out its "Earn … XP" line while the page's own record keeps the flag.
  const open = useCallback(
    (reward: GamificationReward) => () => select({ ...reward, showGoalProgressTextPopup: false }),
    [select],
  );
  // Stands after the hooks, which have to run on every render.
  if (!rewards?.length) return null;

  return (
    <View>
      {!isExpressPass && <Text style={tw.style('title text-white text-center mb-3')}>Rewards</Text>}
      <AutoScrollList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={rewards}
        showDots={false}
        onViewRefEnabled={false}
        isAutoPlayEnabled={isExpressPass}
        keyExtractor={(_, index) => `${indexPrefix}_${index}`}
        renderItem={({ item }) => (
          <MemoizedRewardCard
            item={item}
            handleRewardPress={isExpressPass ? undefined : open}
            showUnlocked={item.rewardStatus !== 'LOCKED'}
            isStreak={isStreak}
            isExpressPass={isExpressPass}
            containerStyle={containerStyle}
          />
        )}
        contentContainerStyle={tw.style('pl-3')}
        onScrollToIndexFailed={(index) =>
          ErrorHandler.reportStringError(
            `onScrollToIndexFailed in AutoScrollList at index:${index}  for feature ${indexPrefix}`,
          )
        }
      />
    </View>
  );
}
