import type { StyleInput } from '../../ui/tw';
import type { GiftingTrayAction } from '../sending/sendingEvents';

/** What both controls for the number of gifts are given. */
export interface CounterProps {
  count: number;
  /** Takes a number, or what to make of the present one. */
  setGiftCount: (count: number | ((count: number) => number)) => void;
  /** Tells the present number along. */
  sendGiftingTrayEvents: (action: GiftingTrayAction) => void;
  style?: StyleInput;
}

export const counterBox =
  'between-h h-8 min-w-24 mr-5 rounded-lg border border-white/20 bg-darkTertiaryBackground';

export const oneLess = (count: number) => Math.max(count - 1, 1);

/** Leaves a number alone that was chosen from the server's list and lies beyond the highest. */
export const oneMore = (maxValue: number) => (count: number) =>
  count < maxValue ? count + 1 : count;
