import type { EarningsRecord } from '../types';

/** Where earned coins came from. */
export interface EarningSource {
  key: string;
  label: string;
  amount: number;
  /** Percent of the total. */
  share: number;
  colour: string;
}

interface Arc {
  key: string;
  colour: string;
  /** Along the ring, from its rightmost point. */
  start: number;
  length: number;
}

/** The ring's drawing, in points. */
export const RING = { size: 212, radius: 93.5, track: 24, arc: 16 };

const CIRCUMFERENCE = 2 * Math.PI * RING.radius;
/** Between two arcs. Their round ends reach into it. */
const GAP = 22;

/** Whoever hasn't earned anything yet may have no sources at all. */
export const sourcesOf = ({
  earnings,
  descriptions,
  percentiles,
  colorCodes,
}: EarningsRecord): EarningSource[] =>
  Object.entries(earnings ?? {}).map(([key, amount]) => ({
    key,
    amount,
    label: descriptions?.[key] ?? '',
    share: percentiles?.[key] ?? 0,
    colour: colorCodes?.[key] ?? 'transparent',
  }));

/** One arc for each source that has brought anything, one after the other. */
export function arcsOf(sources: readonly EarningSource[]): Arc[] {
  const shown = sources.filter(({ share }) => share !== 0);
  const gap = shown.length > 1 ? GAP : 0;
  let next = 0;
  return shown.map(({ key, colour, share }) => {
    const start = next;
    const length = Math.max((CIRCUMFERENCE * share) / 100 - gap, 0);
    next += length + gap;
    return { key, colour, start, length };
  });
}
