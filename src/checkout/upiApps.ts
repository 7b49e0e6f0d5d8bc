import { Linking } from 'react-native';
import { ErrorHandler } from '../app/errors/ErrorHandler';

/** The schemes that open the UPI apps of an iPhone. */
export const IosUpiUrlSchemes = ['gpay', 'credpay', 'phonepe', 'paytmmp'] as const;

type Scheme = (typeof IosUpiUrlSchemes)[number];

/** The servers and the checkout page know an app by its package on Android, also on an iPhone. */
export const IosUpiIntentAppsMapping: Record<Scheme, string> = {
  gpay: 'com.google.android.apps.nbu.paisa.user',
  phonepe: 'com.phonepe.app',
  paytmmp: 'net.one97.paytm',
  credpay: 'com.dreamplug.androidapp',
};

export const getIosUpiIntentAppFromPackageName = (packageName: string): Scheme | undefined =>
  IosUpiUrlSchemes.find((scheme) => IosUpiIntentAppsMapping[scheme] === packageName);

/** Whether a payment link names its app. One that begins with "upi" is for any of them. */
export const validateUpiDeeplink = (url: string): boolean => url.indexOf('upi') > 0;

/** The packages of the UPI apps on this iPhone. */
export async function checkAndMapUrlSchemes(): Promise<string[]> {
  const isInstalled = await Promise.all(IosUpiUrlSchemes.map(canOpen));
  return IosUpiUrlSchemes.filter((_, index) => isInstalled[index]).map(
    (scheme) => IosUpiIntentAppsMapping[scheme],
  );
}

/** The system refuses to say for a scheme that the host app doesn't list. The others still count. */
async function canOpen(scheme: Scheme): Promise<boolean> {
  try {
    return await Linking.canOpenURL(`${scheme}://`);
  } catch (error) {
    ErrorHandler.reportStringError('Error while getting available packages', error);
    return false;
  }
}
