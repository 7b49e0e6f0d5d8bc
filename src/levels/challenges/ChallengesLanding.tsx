/*
 * Lays out one challenge in one of two ways, with its list of tasks below. A weekly one starts
 * with a bar of name and time left, followed by the rewards; one of any other type has the rewards
 * first and then the card that counts its steps.
 */
import { Text, View } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import { UserTaskList } from '../tasks/UserTaskList';
import { ChallengeRewards } from './ChallengeRewards';
import { CHALLENGES_BG_GRADIENT } from './constants';
import { RewardStatusCard } from './RewardStatusCard';
import { TimeLeft } from './TimeLeft';
import { trackChallenges } from './trackChallenges';
import type { Challenge } from './types';

/** One challenge: what it brings, how far the user is, and what there is to do. */
export function ChallengesLanding({ challenge }: { challenge: Challenge }) {
  const { type, name, tasks } = challenge;
  // The `!!` matters: a bare length of 0 would be rendered as a number outside a `Text`, which
  // React Native refuses. Being false without rewards, it also lets the weekly layout leave out
  // the gradient behind them.
  const rewards = !!challenge.rewards?.length && <ChallengeRewards challenge={challenge} />;

  // The name is shown for weekly challenges only. A press on a task is told with the challenge's
  // type, as one on a reward is.
  return (
    <View style={tw.style('mb-6')}>
      {type === 'WEEKLY_CHALLENGE' ? (
        <>
          <LinearGradientBg
            horizontal
            gradientBgColor={CHALLENGES_BG_GRADIENT}
            gradientOpacity={[0.5, 0.5]}
            style={tw.style('between-h gap-3 px-4 py-3 rounded-t-3xl overflow-hidden')}
          >
            <Text style={tw.style('body2Bold text-white shrink')}>{name}</Text>
            <TimeLeft challenge={challenge} />
          </LinearGradientBg>
          {rewards && (
            <LinearGradientBg gradientBgColor={CHALLENGES_BG_GRADIENT} gradientOpacity={[0.25, 0]}>
              {rewards}
            </LinearGradientBg>
          )}
        </>
      ) : (
        <>
          {rewards}
          <RewardStatusCard challenge={challenge} />
        </>
      )}
      <UserTaskList
        isChallenges
        activeTaskList={tasks}
        onTaskClickEvent={({ taskId }) => trackChallenges('Task', taskId, type)}
      />
    </View>
  );
}
