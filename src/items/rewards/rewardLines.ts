import { convertMstoMinHrsDays } from '../../app/format/durations';
import type { GamificationReward } from '../types';

/** What the page under the popup knows of the way to its rewards. */
export interface RewardGoal {
  nextLevelXp?: number;
  currentLevelXp?: number;
  /** The goal is a level, not points. */
  isCreatorLevel?: boolean;
  nextLevelId?: number;
  isChallenges?: boolean;
}

/** What the popup says of a reward. */
export function rewardLines(reward: GamificationReward, goal: RewardGoal = {}): string[] {
  const { rewardDescription, showGoalProgressTextPopup, isTaskCompleted, expiry = 0 } = reward;
  const validity = convertMstoMinHrsDays({ ms: expiry, withSpace: true });
  return [
    goal.isChallenges ? challengeLine(reward) : rewardDescription,
    showGoalProgressTextPopup && goalLine(reward, goal),
    // What ran out in a user's hands has none left.
    expiry > 0 && !isTaskCompleted && `Validity: ${validity}`,
  ].filter((line) => typeof line === 'string' && line !== '') as string[];
}

const challengeLine = ({ isTaskCompleted, rewardName = '' }: GamificationReward) =>
  isTaskCompleted
    ? ` ${rewardName} collected, Use now before it expires`
    : ` Complete the challenge to unlock ${rewardName}`;

function goalLine({ rewardName = '' }: GamificationReward, goal: RewardGoal) {
  const { isCreatorLevel, nextLevelId, nextLevelXp, currentLevelXp = 0 } = goal;
  if (isCreatorLevel) {
    return nextLevelId && `Reach Level ${Math.trunc(nextLevelId)} to earn ${rewardName}`;
  }
  return `Earn ${nextLevelXp ? nextLevelXp - currentLevelXp : 0} XP to unlock ${rewardName}`;
}
