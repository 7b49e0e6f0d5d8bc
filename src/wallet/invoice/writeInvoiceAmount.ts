import { CURRENCY_SYMBOL } from '../../app/constants';
import { numberWithCommas } from '../../app/format/numbers';

/** Rupees as a bill shows them, with two decimals or more: 99.5 reads ₹ 99.50. */
export function writeInvoiceAmount(rupees: number | string): string {
  const [whole, decimals = ''] = String(rupees).split('.');
  return `${CURRENCY_SYMBOL} ${numberWithCommas(whole || '0')}.${decimals.padEnd(2, '0')}`;
}
