import type { RechargeJourneyMeta } from './types';

/** What the popup would say now. The editors may have written nothing for it. */
export const journeyContent = (meta: RechargeJourneyMeta | undefined, isFlashSale: boolean) =>
  meta?.[isFlashSale ? 'flashSale' : 'control'];
