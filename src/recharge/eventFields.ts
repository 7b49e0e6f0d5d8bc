import { isAndroid } from '../app/constants';
import type { useLivestreamData } from '../app/hooks/useLivestreamData';
import type { RechargeOption } from '../app/rechargeOption';
import type { RechargeGamificationConfig } from './types';

type Room = ReturnType<typeof useLivestreamData>;

/** What analytics are told of a pack's offer. A discount comes before extra coins. */
export function benefitOf({
  discountOffer,
  extraVirtualAmountOffer,
}: Pick<RechargeOption, 'discountOffer' | 'extraVirtualAmountOffer'>) {
  if (discountOffer) return { amount: discountOffer.offer, type: 'amount_discount' };
  if (extraVirtualAmountOffer) {
    return { amount: extraVirtualAmountOffer.extraVirtualAmount, type: 'additional_cheers' };
  }
  return { amount: 0, type: '' };
}

/** The same of an offer that holds for a gateway. */
export const atGateway = (type: string) => `${type} payment_gateway`.trim();

/** Whether the user was promised a bonus. */
export function bonusFields(config: RechargeGamificationConfig | null) {
  const { tickerEnabled, bonusCheers } = config?.rechargeConfigs ?? {};
  return {
    tickerEnabled,
    rechargeBonusAvailable: bonusCheers?.rechargeBonusAvailable,
    rechargeBonusAmount: bonusCheers?.percentage,
  };
}

export const bannerField = (config: RechargeGamificationConfig | null) => ({
  banner_enabled: config?.banner?.config?.bannerEnabled,
});

/** Only iOS events tell about the live room. */
export const roomFields = ({ iosEventData }: Pick<Room, 'iosEventData'>) =>
  isAndroid ? {} : iosEventData;
