import type { SimulatedHost } from './SimulatedHost';

/** The phone's payment apps: the scheme that opens each, and its package on Android. */
const PAYMENT_APPS: Record<string, string> = {
  phonepe: 'com.phonepe.app',
  paytmmp: 'net.one97.paytm',
};

/** What every phone has an app for. */
const EVERYWHERE = ['http', 'https', 'mailto', 'tel', 'sms'];

const schemeOf = (url: string) => /^([a-z][\w+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

export const paymentPackages = (host: SimulatedHost) =>
  host.hasPaymentApps ? Object.values(PAYMENT_APPS) : [];

export function canOpen(host: SimulatedHost, url: string): boolean {
  const scheme = schemeOf(url);
  if (EVERYWHERE.includes(scheme)) return true;
  return host.hasPaymentApps && (scheme === 'upi' || Object.hasOwn(PAYMENT_APPS, scheme));
}

/** Another app opens an address. Resolves on the way back: has the person paid there? */
export function visitApp(host: SimulatedHost, url: string): Promise<boolean> {
  if (EVERYWHERE.includes(schemeOf(url))) {
    const answers = [{ text: 'Back to the app', value: false }];
    return host.ask({ kind: 'app', title: url, url, answers, beside: false });
  }
  const asked = new URL(url).searchParams;
  return host.ask({
    kind: 'app',
    title: `Pay ${asked.get('pn') ?? 'somebody'}`,
    text: `₹${asked.get('am') ?? 0}`,
    url,
    answers: [
      { text: 'Pay', value: true },
      { text: 'Cancel', value: false, look: 'cancel' },
    ],
    beside: false,
  });
}
