import { CURRENCY_SYMBOL } from '../constants';

/** Groups digits the Indian way: 1234567.5 reads 12,34,567.5. */
export function numberWithCommas(amount: number | string): string {
  return String(amount).replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d\d)*\d{3}$)/g, ','));
}

/** A price as people read it: 1234.5 reads ₹1,234.5. */
export const writeRupees = (amount: number) => CURRENCY_SYMBOL + numberWithCommas(amount);

/** A number from 10,000 on as 10K, 1.3M or 2.5B; a smaller one as it is. */
export function formatNumberToKMB(amount: number): number | string {
  return amount >= 10_000 ? shorten(amount, 'KMB') : amount;
}

/** A number from 1,000 on as 1K, 1.3M, 2.5B or 4T; a smaller one as it is. */
export function abbreviateNumber(amount: number): number | string {
  return amount >= 1000 ? shorten(amount, 'KMBT') : amount;
}

function shorten(amount: number, units: string): string {
  let unit = 0;
  while (unit < units.length - 1 && amount >= 1000 ** (unit + 2)) unit += 1;
  return `${toOneDecimal(amount / 1000 ** (unit + 1))}${units[unit]}`;
}

/**
 * Rounds to the nearest tenth, ties up. Ten times a number is itself rounded, and can land on a tie
 * from below: 1.15 is held as 1.1499… but gives 11.5. What that rounding added decides then.
 * `toFixed` would do, but not every engine follows the standard where it comes to ties.
 */
function toOneDecimal(value: number): number {
  const tenfold = value * 10;
  const added = tenfold - value * 8 - value * 2;
  return (added > 0 ? Math.ceil(tenfold - 0.5) : Math.floor(tenfold + 0.5)) / 10;
}
