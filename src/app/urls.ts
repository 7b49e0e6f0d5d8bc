import { ZUBI_TENANTS } from './constants';
import { getSeparator } from './router/referrer';
import { useUserStore } from './user/userStore';

/** The values of a query text by their names. Of a name that comes twice the last one counts. */
export function getURLParams(url = ''): Record<string, string> {
  const [, query = ''] = /\?(.*)/s.exec(url) ?? [];
  const pairs = query.matchAll(/([^&=]+)(?:=([^&]*))?/g);
  return Object.fromEntries(
    Array.from(pairs, ([, name = '', value = '']) => [decode(name), decode(value)]),
  );
}

/** Links are typed by people too: a stray "%", as in "50% off", stands for itself. */
function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** Tells the image servers which app asks, and for what. */
export function addAttributionParamsToImages(url?: string): string {
  if (!url) return '';
  // Pictures can also come from the device or stand in the address itself.
  if (!/^https?:/i.test(url)) return url;
  const tenant = useUserStore.getState().userData?.userTenant || ZUBI_TENANTS.TENANT_ZUBI;
  const [, path = ''] = url.split('.com/');
  return `${url}${getSeparator(url)}tenant=${tenant}&referrer=zubi-rn&f=${path}`;
}
