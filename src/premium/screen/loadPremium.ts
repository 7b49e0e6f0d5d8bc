import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { PlanType } from '../constants';
import { documentAtRest } from '../idProof/sendDocument';
import { isPaymentPending } from '../pendingPayment';
import { ZubiPremiumService } from '../service';

/** The record and the mints, which every payment changes both. */
export async function loadPremium(params: { planType: PlanType | null }) {
  await documentAtRest();
  const [subscriptionData, mints] = await Promise.all([
    ZubiPremiumService.fetchSubscriptionApi({ ...params, isQuiet: isPaymentPending() }),
    countMints(),
  ]);
  return { subscriptionData, mints };
}

/** Without an answer the user is simply not offered to pay with them. */
async function countMints(): Promise<number> {
  try {
    const { data } = await ZubiPremiumService.fetchZodaData();
    return data?.availableBalance ?? 0;
  } catch (error) {
    ErrorHandler.reportStringError('Error fetching the mint balance', error);
    return 0;
  }
}
