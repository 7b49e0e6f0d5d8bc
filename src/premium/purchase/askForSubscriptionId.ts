import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ZubiPremiumService } from '../service';
import type { SubscriptionRequest } from '../types';

/** Nothing is paid yet, so whoever gets no id may simply try again. */
export async function askForSubscriptionId(request: SubscriptionRequest) {
  try {
    return (await ZubiPremiumService.fetchSubscriptionIdApi(request))?.subscription_id;
  } catch (error) {
    ErrorHandler.reportStringError('subscription api error:', error);
  }
}
