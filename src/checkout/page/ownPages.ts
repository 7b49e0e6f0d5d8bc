import settings from '../../../settings.json';
import { config } from '../../app/config';

/** Scheme, host and port. Any other part of an address is written by whoever leads to it. */
const originOf = (address: string) => /^https?:\/\/[^/?#]+/.exec(address)?.[0];

function isAmong(origins: (string | undefined)[], address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && origins.includes(origin);
}

/** The payments web host of each environment: the only ones whose pages learn who is paying. */
export const ALLOWED_ORIGINS = Object.values(settings.environments).map(({ paymentUrl }) =>
  originOf(paymentUrl),
);

export const mayKnowTheUser = (address: string) => isAmong(ALLOWED_ORIGINS, address);

/** Our checkout pages lead on to those of banks, and these must not settle a payment. */
export function isOurPage(address: string): boolean {
  const { paymentUrl, apiUrl } = config.activeConfig;
  return isAmong([paymentUrl, apiUrl].map(originOf), address);
}
