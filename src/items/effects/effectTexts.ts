import { convertMstoMinHrsDays } from '../../app/format/durations';
import type { EntryEffectItem } from './types';

export const nameOf = ({ itemMeta, extraMeta }: EntryEffectItem) =>
  itemMeta?.itemName || extraMeta?.animationName || '';

/** How often the effect can still be played, if that has an end. Stands right after the name. */
export const usesLeft = ({ maxUseCount, currUseCount }: EntryEffectItem) =>
  maxUseCount ? `  (${maxUseCount - (currUseCount ?? 0)} / ${maxUseCount} left)` : '';

const UNITS = { sec: 'S', min: 'M', hr: 'H', day: 'D' };

/** How long a bought copy lasts: 7D. */
export const writeTerm = (ms: number) =>
  convertMstoMinHrsDays({ ms, formatExtractor: (unit) => UNITS[unit] });

export const invitation = (viewersCount = 0, hostHandle = '') =>
  viewersCount > 50
    ? `Make a stylish entrance for the ${viewersCount} viewers`
    : `Enter @${hostHandle} live in style`;
