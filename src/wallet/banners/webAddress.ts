import { ZUBI_TENANTS } from '../../app/constants';

/** The UPI apps that the wallet's web page asks about, by their numbers there. */
const reqPackages: Record<string, number> = {
  'com.phonepe.app': 1,
  'com.google.android.apps.nbu.paisa.user': 2,
  'net.one97.paytm': 3,
  'in.amazon.mShop.android.shopping': 4,
  'com.dreamplug.androidapp': 5,
  'com.YesBank': 6,
  'com.axis.mobile': 7,
  'com.snapwork.hdfc': 8,
};

interface Visitor {
  /** The packages of the phone's apps. */
  packages: readonly string[];
  tenant?: string;
  referrer: string;
  /** Only inside a live stream. */
  livestreamId?: string;
  userId?: string;
}

/** A page of the web that learns who comes. It expects the values in this order, after a "?". */
export function webAddress(page: string, visitor: Visitor): string {
  const { packages, tenant, referrer, livestreamId, userId = '' } = visitor;
  const codes = packages
    .filter((name) => Object.hasOwn(reqPackages, name))
    .map((name) => `p=${reqPackages[name]}`);
  const isSisterApp =
    tenant === ZUBI_TENANTS.TENANT_ZUBI_FF || tenant === ZUBI_TENANTS.TENANT_FENWA;
  return [
    `${page}?${codes.join('&')}`,
    `tenant=${isSisterApp ? 'zubiff' : 'zubi'}`,
    `referrer=${referrer.replace(/\s/g, '_')}`,
    ...(livestreamId ? [`liveStreamId=${encodeURIComponent(livestreamId)}`] : []),
    `userId=${encodeURIComponent(userId)}`,
  ].join('&');
}
