import { writeRupees } from '../../app/format/numbers';
import type { RechargeOption } from '../../app/rechargeOption';
import { priceOf } from '../price';

/** What a tile says about its pack. What is absent isn't mentioned. */
export interface PackFace {
  tag?: string;
  coins: number;
  /** Comes on top of `coins`. */
  bonus?: number;
  /** What an offer adds to all that. */
  extraCoins?: number;
  price: string;
  /** Is struck out. */
  fullPrice?: string;
  percent?: string;
}

export interface PackLayout {
  isRow?: boolean;
  /** The pack has a button of its own to buy it. */
  hasButton?: boolean;
  newColorThemes?: boolean;
}

export function packFace(
  pack: RechargeOption,
  { isRow = false, hasButton = false, newColorThemes = false }: PackLayout,
): PackFace {
  const { coins, extraCoins, listPrice, finalPrice } = priceOf(pack);
  const percent = pack.discountOffer?.offer ?? 0;
  // Plain rows have no place for the bonus, and count it in.
  const bonus = (!isRow || hasButton || newColorThemes) && pack.extraVirtualAmount;
  const isReduced = finalPrice < listPrice && (percent !== 0 || hasButton);
  return {
    tag: pack.tag || undefined,
    coins: coins - (bonus || 0),
    bonus: bonus || undefined,
    extraCoins: extraCoins > 0 ? extraCoins : undefined,
    price: writeRupees(finalPrice),
    fullPrice: isReduced ? writeRupees(listPrice) : undefined,
    percent: isReduced && percent && newColorThemes ? `${percent}% off` : undefined,
  };
}
