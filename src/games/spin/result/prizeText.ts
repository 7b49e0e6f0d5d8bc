/*
 * Puts a prize into words: a FREE_CHEERS prize of 50 reads "50 Ririro", while other types, or
 * none, give their duration.
 */
import { convertMstoMinHrsDays } from '../../../app/format/durations';
import type { SpinWheelPrize } from '../types';

const COINS = ['RECHARGE_CHEERS', 'FREE_CHEERS'];

/** How many coins, or for how long. */
export function prizeText({
  rewardType = '',
  inflowCurrency = 0,
  rewardDuration = 0,
}: SpinWheelPrize) {
  return COINS.includes(rewardType)
    ? `${inflowCurrency} Ririro`
    : convertMstoMinHrsDays({ ms: rewardDuration, withSpace: true });
}
