import type { RechargeGamificationConfig } from '../types';

interface Ending {
  expiresAt?: number;
  /** The server's clock when it answered. */
  serverTime?: number;
}

/**
 * The answer as the device's clock has it. Only now is it known how far the two clocks are apart,
 * and what the answer tells is shown for as long as the app runs.
 */
export function byOurClock(config: RechargeGamificationConfig): RechargeGamificationConfig {
  const now = Date.now();
  const adjust = <Part extends Ending>(part: Part): Part =>
    part.serverTime && part.expiresAt
      ? { ...part, serverTime: now, expiresAt: part.expiresAt - part.serverTime + now }
      : part;
  const { banner, rechargeConfigs } = config;
  return {
    ...config,
    banner: banner && { ...banner, banners: banner.banners?.map(adjust) },
    rechargeConfigs: rechargeConfigs && {
      ...rechargeConfigs,
      bonusCheers: rechargeConfigs.bonusCheers && adjust(rechargeConfigs.bonusCheers),
    },
  };
}
