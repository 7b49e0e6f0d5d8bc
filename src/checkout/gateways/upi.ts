import { Linking } from 'react-native';
import { isAndroid } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { intentModule } from '../../app/host/intentModule';
import { onReturnToApp } from '../../app/host/onReturnToApp';
import type { Checkout } from '../createCheckout';
import { endOpenOrder, keepOpenOrder } from '../openOrders';
import type { CheckoutPageMessage } from '../types';
import { getIosUpiIntentAppFromPackageName, validateUpiDeeplink } from '../upiApps';
import { inUpiApp } from './inUpiApp';
import type { Confirmation } from './Purchase';
import { readFailure } from './storePurchase';

type PageData = NonNullable<CheckoutPageMessage['postMessageData']>;

const textOf = (value: unknown) => String(value ?? '');

/** The page's wish, and the way to have our server see what became of it. */
function read(checkout: Checkout, { showBottomSheet = () => {}, ...data }: PageData) {
  const purchase = checkout.getPurchase();
  const order = textOf(data.transactionId);
  const packageName = textOf(data.packageName);
  const gateway = data.upiIntentPG || 'SETU';
  const confirmation = (userCancelled: boolean): Confirmation => ({
    result: { gateway, packageName, userCancelled, ...purchase.commonBodyData },
    method: 'RZPCT',
    failureText: 'Failed to verify Setu order for following params',
    collects: false,
  });
  return {
    url: textOf(data.url),
    packageName,
    order,
    /** Phones end our app to make room for the other one. The next run asks whether it was paid. */
    keepOrder: () => keepOpenOrder(purchase, order, confirmation(false)),
    /** No app has taken the link. */
    returnToPage() {
      endOpenOrder(purchase, order);
      showBottomSheet();
    },
    verifySetuPayment: (userCancelled: boolean) =>
      checkout.confirm(purchase, order, confirmation(userCancelled)),
  };
}

type UpiPayment = ReturnType<typeof read>;

/** Pays in the UPI app that the user has chosen on the checkout page. */
export async function upiIntentPaymentHandler(checkout: Checkout, data: PageData) {
  const payment = read(checkout, data);
  const { order } = payment;
  inUpiApp.add(order);
  checkout.dispatch({ type: 'name order', order });
  payment.keepOrder();
  await (isAndroid ? payOnAndroid(payment) : payOnIos(checkout, payment));
  inUpiApp.delete(order);
}

/** The host tells when the user returns. */
async function payOnAndroid(payment: UpiPayment) {
  const { url, packageName, order, verifySetuPayment } = payment;
  let code: string | undefined;
  try {
    await intentModule.openUpiLink(url, packageName);
  } catch (error) {
    code = readFailure(error).code ?? 'unknown';
    if (code === intentModule.NO_ACTIVITY_FOUND) return payment.returnToPage();
    const transaction = JSON.stringify({ transactionId: order });
    ErrorHandler.reportStringError(`Error in UPI INTENT  ${transaction}`, `status=${code}`);
  }
  verifySetuPayment(code === intentModule.USER_CANCELLED);
}

/**
 * An iPhone only tells that our app is in front again, and maybe before it tells that the other app
 * has the link.
 */
async function payOnIos(checkout: Checkout, payment: UpiPayment) {
  const { url, packageName, order, verifySetuPayment } = payment;
  let hasReturned = false;
  const stopListening = onReturnToApp(() => {
    hasReturned = true;
    stopListening();
    // Whoever has only looked in is asked about again like any other order in doubt.
    inUpiApp.delete(order);
    verifySetuPayment(false);
  });
  try {
    await Linking.openURL(linkFor(url, packageName));
  } catch {
    stopListening();
    return payment.returnToPage();
  }
  checkout.dispatch({ type: 'go away', order });
  checkout.onClose(() => {
    stopListening();
    if (!hasReturned) verifySetuPayment(false);
  });
}

/** "upi://pay?…" is for any UPI app, "phonepe://upi/pay?…" for the one that the user has chosen. */
function linkFor(url: string, packageName: string): string {
  if (validateUpiDeeplink(url)) return url;
  if (!packageName) {
    ErrorHandler.reportStringError('Upi Intent package name is undefined or null');
    return url;
  }
  const scheme = getIosUpiIntentAppFromPackageName(packageName);
  if (!url || !scheme) throw new Error('No app opens this link');
  return `${scheme}://${url.replace('://', '/')}`;
}
