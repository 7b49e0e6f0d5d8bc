/*
 * Asks the server for the ways to pay and the device for its UPI apps, both at once, and has
 * `filterPaymentOptions` keep what the two have in common. If the server fails, the filter works
 * on an empty offer. Where paying by app isn't possible, it is given an empty list of installed
 * apps, which removes the UPI apps and leaves the other ways to pay.
 */
import type { PaymentData } from '../../app/componentData';
import { isAndroid, PaymentReferrerSource } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { intentModule } from '../../app/host/intentModule';
import { isZubiFenwa } from '../../app/hostVersion';
import { useUserStore } from '../../app/user/userStore';
import { PaymentsService } from '../service';
import type { PaymentMethodData } from '../serviceTypes';
import { checkAndMapUrlSchemes } from '../upiApps';
import { filterPaymentOptions } from './filterPaymentOptions';

/** Older host apps can't pay by UPI app from a short video. The sister apps count differently. */
function canPayByApp(referrerSource: string): boolean {
  // A missing or unreadable version becomes 0 and so counts as old.
  const version = Number(useUserStore.getState().userData?.appVersion) || 0;
  // The limit itself is new enough: 531 is old, 532 isn't.
  const isOld = version < (isZubiFenwa() ? 20030502 : 532);
  return !isOld || referrerSource !== PaymentReferrerSource.VIDEO_FEED;
}

async function askServer(
  rupees: number,
  commonBodyData: PaymentData['commonBodyData'],
  isSubscription: boolean,
): Promise<PaymentMethodData> {
  const list = isSubscription
    ? PaymentsService.getSubscriptionPaymentMethod
    : PaymentsService.getManagePaymentsData;
  try {
    // 19.99 * 100 is a little less than 1999.
    const amount = Math.round(rupees * 100);
    // Awaited inside the `try`, as a rejected promise that was merely returned would get past the
    // `catch`.
    return (await list({ saveCard: true, amount, commonBodyData })).data ?? {};
  } catch (error) {
    ErrorHandler.reportStringError('Error while calling payment-method api', error);
    return {};
  }
}

/** What the checkout page offers. Never fails: the page can take a payment without it. */
export async function getPaymentOptions(
  finalRechargeAmount: number,
  commonBodyData: PaymentData['commonBodyData'],
  referrerSource: string,
  isSubscription = false,
): Promise<PaymentMethodData> {
  // Neither question needs the other's answer, so the buyer waits only for the slower one.
  const [offered, installed] = await Promise.all([
    askServer(finalRechargeAmount, commonBodyData, isSubscription),
    isAndroid ? intentModule.getListOfPackages() : checkAndMapUrlSchemes(),
  ]);
  // With an empty list every favourite is lost, too, and the filter then empties the sections
  // around them.
  return filterPaymentOptions(offered, canPayByApp(referrerSource) ? installed : []);
}
