import type { RechargeOption } from '../../app/rechargeOption';

/**
 * The pack that is picked for a user who lacks coins: the smallest that brings them all, or else the
 * last one. A disabled pack can't be bought, so it is never picked.
 */
export function choosePack(
  packs: RechargeOption[],
  missingCoins: number,
): RechargeOption | undefined {
  if (missingCoins <= 0) return undefined;
  const onSale = packs.filter(({ productDisabled }) => !productDisabled);
  const [smallest] = onSale
    .filter(({ virtualAmount }) => virtualAmount >= missingCoins)
    .sort((one, other) => one.virtualAmount - other.virtualAmount);
  return smallest ?? onSale.at(-1);
}
