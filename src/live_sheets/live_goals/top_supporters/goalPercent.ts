/** How much of a goal is reached, from 0 to 100. Gifts go on coming in when it is. */
export function goalPercent(quantity = 0, target = 0): number {
  return target > 0 ? Math.min(Math.max((quantity / target) * 100, 0), 100) : 0;
}
