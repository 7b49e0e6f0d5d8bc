import { abbreviateNumber } from '../../app/format/numbers';
import type { RechargeBanner, RechargeReward } from '../types';

/** How far the user has come, as in "2.5K/10K Ririro". */
export function progressText({
  current = 0,
  target,
  type,
}: NonNullable<RechargeBanner['progress']>): string {
  if (!target || !type) return '';
  return `${abbreviateNumber(current)}/${abbreviateNumber(target)} ${type}`;
}

/** What stands on a reward: its name, or else how many there are of all. */
export function rewardText(
  { showRewardName, rewardSubtype = '' }: RechargeReward,
  rewardCount = 0,
): { name?: string; count?: number } {
  return showRewardName ? { name: rewardSubtype } : { count: rewardCount };
}
