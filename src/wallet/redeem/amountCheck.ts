import { numberWithCommas } from '../../app/format/numbers';
import { translate } from '../../app/texts';
import type { CashoutLayoutRecord, PayoutAccountRecord } from '../cashoutTypes';

/** What was typed as plain digits: 1,2a3 is 123, and 0012 is 12. */
export function readDigits(text: string): string {
  // Never through a number: a long one would come back as 1e+21, and then read 121.
  return text && (text.replace(/\D/g, '').replace(/^0+(?=\d)/, '') || '0');
}

const withValue = (text: string, value: number) => text.replace('%value%', numberWithCommas(value));

/** Why this much can't be cashed out, or null. A limit that the layout doesn't name holds nobody back. */
export function amountError(
  digits: string,
  layout: Partial<CashoutLayoutRecord>,
  account?: PayoutAccountRecord,
): string | null {
  const amount = Number(digits);
  const minimum = layout.minimumRedeemable ?? 0;
  const maximum = layout.maximumRedeemable ?? Number.POSITIVE_INFINITY;
  const balance = layout.balance ?? Number.POSITIVE_INFINITY;
  const dayLimit = layout.minimumCashoutForNewAccount ?? Number.POSITIVE_INFINITY;

  if (!amount || amount < minimum) return withValue(translate('minimumRedeemableError'), minimum);
  if (amount > maximum) return withValue(translate('maximumRedeemableError'), maximum);
  if (amount > balance) return translate('insufficientMints');
  if (account?.isNewAccount && amount + (account.cashoutAmountIn24Hrs ?? 0) > dayLimit) {
    return account.limit24HrsMessage || null;
  }
  return null;
}
