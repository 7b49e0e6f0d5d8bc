import settings from '../../../settings.json';
import { originOf } from '../../app/api/facade';
import { config } from '../../app/config';

/** The payments web host of each environment: the only ones whose pages learn who is paying. */
export const ALLOWED_ORIGINS = Object.values(settings.environments).map(({ paymentUrl }) =>
  originOf(paymentUrl),
);

export const mayKnowTheUser = (address: string) => ALLOWED_ORIGINS.includes(originOf(address));

/** Our checkout pages lead on to those of banks, and these must not settle a payment. */
export function isOurPage(address: string): boolean {
  const { paymentUrl, apiUrl } = config.activeConfig;
  return [paymentUrl, apiUrl].map(originOf).includes(originOf(address));
}
