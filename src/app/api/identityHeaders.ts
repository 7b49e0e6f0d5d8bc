/*
 * Turns what is known of the user into request headers. The token and the script's label go out on
 * both platforms, even before a user is known, and the others depend on platform and data.
 */
import settings from '../../../settings.json';
import { isAndroid } from '../constants';
import type { Identity } from '../user/identity';

/** All of them, on both platforms. */
export const IDENTITY_HEADERS = [
  'X-QUARLO-SECRET',
  'CODE-PUSH-VERSION',
  'X-QUARLO-USERID',
  'APP-VERSION',
  'DEVICE-ID',
  'baggage',
  'BUILD-NUMBER',
  'X-TENANT',
  'CLIENT-TYPE',
] as const;

/**
 * Ties the function to the list: a header whose name is missing there does not compile.
 */
type IdentityHeaders = { [Name in (typeof IDENTITY_HEADERS)[number]]?: string };

/** How our servers know the user. The Android host adds most of these itself. */
export function identityHeaders({ userData, codePushData, sandboxHeader }: Identity) {
  const headers: IdentityHeaders = {
    'X-QUARLO-SECRET': userData?.secret || '',
    'CODE-PUSH-VERSION': codePushData?.label || '',
  };
  if (!isAndroid) {
    headers['X-QUARLO-USERID'] = userData?.userId || '';
    headers['APP-VERSION'] = userData?.appVersion || '';
    headers['DEVICE-ID'] = userData?.deviceId || '';
    // Unlike the three above, these are left out altogether when there is no value.
    if (sandboxHeader) headers.baggage = sandboxHeader;
    if (userData?.buildNumber) headers['BUILD-NUMBER'] = userData.buildNumber;
    if (userData?.userTenant) headers['X-TENANT'] = userData.userTenant;
  }
  // Stands outside the iOS branch because it must also work on Android.
  if (userData?.packageName === settings.androidLitePackageName) {
    headers['CLIENT-TYPE'] = 'Android-Veve';
  }
  return headers;
}
