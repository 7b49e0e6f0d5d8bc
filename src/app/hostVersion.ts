import {
  isAndroid,
  ZUBI_TENANTS,
  zubiAndroidFFVersionForPaymentsV2,
  zubiAndroidVersionForPaymentsV2,
  zubiIosFFVersionForPaymentsV2,
  zubiIosVersionForPaymentsV2,
} from './constants';
import { useUserStore } from './user/userStore';

/** Whether the host is one of the sister apps, which count their versions differently. */
export function isZubiFenwa(): boolean {
  const tenant = useUserStore.getState().userData?.userTenant;
  return tenant === ZUBI_TENANTS.TENANT_ZUBI_FF || tenant === ZUBI_TENANTS.TENANT_FENWA;
}

/** The leading digits of a version text; 0 without a text, not a number without digits. */
export function versionNumber(version: string | undefined): number {
  return Number.parseInt(version || '0', 10);
}

/** Whether a store purchase can begin with an order of the second generation. */
export function isNativeV2Available(): boolean {
  const [android, ios] = isZubiFenwa()
    ? [zubiAndroidFFVersionForPaymentsV2, zubiIosFFVersionForPaymentsV2]
    : [zubiAndroidVersionForPaymentsV2, zubiIosVersionForPaymentsV2];
  return versionNumber(useUserStore.getState().userData?.appVersion) >= (isAndroid ? android : ios);
}

/** Asked by the checkout page. */
export function isPaymentV2Available(): boolean {
  return true;
}

/**
 * Whether the host is new enough for a feature: by its version code on Android, by its build number
 * on iOS. A sister app must pass its own threshold as well. A version without digits passes.
 */
export function isVersionHasFeature(
  zubiAndroidVersionCode: number,
  zubiIosBuildNumber: number,
  zubiFenwaIosVersion = zubiIosBuildNumber,
  zubiFenwaAndroidVersion = zubiAndroidVersionCode,
): boolean {
  const { appVersion, buildNumber } = useUserStore.getState().userData ?? {};
  const [version, threshold, sisterThreshold] = isAndroid
    ? [versionNumber(appVersion), zubiAndroidVersionCode, zubiFenwaAndroidVersion]
    : [versionNumber(buildNumber), zubiIosBuildNumber, zubiFenwaIosVersion];
  return !(version < threshold || (isZubiFenwa() && version < sisterThreshold));
}
