import type { WelcomeOffer } from '../../recharge/types';

/** What the pack has brought: its coins, and the reward on top. The texts have a gap for each. */
export function congratsLines({ creditAmount, rewardValue, congratsSection }: WelcomeOffer) {
  const { descriptionText = '', descriptionTextV2 = '' } = congratsSection ?? {};
  // The server counts it in eighths.
  const reward = Math.floor(Number(rewardValue) / 8) || 0;
  return [
    descriptionText.replace('_', String(creditAmount)),
    reward ? descriptionTextV2.replace('_', String(reward)) : '',
  ]
    .filter(Boolean)
    .join(' + \n');
}
