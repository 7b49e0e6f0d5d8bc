import { formatMinutestToHours } from '../../app/format/durations';
import { numberWithCommas } from '../../app/format/numbers';
import { LeaderboardMetricType } from '../constants';
import type { LeaderboardLook } from '../types';

const FORMATS: Record<string, ((metric: number) => string) | undefined> = {
  [LeaderboardMetricType.NUMBER]: (metric) => numberWithCommas(Math.trunc(metric)),
  [LeaderboardMetricType.TIME]: formatMinutestToHours,
};

/** A score as its board writes it. */
export function metricText(
  score: number,
  { metricType = '', prefix, suffix }: LeaderboardLook,
): string {
  const format = FORMATS[metricType] ?? String;
  // Leaves out what is absent, which a template would spell out.
  return [prefix, format(score), suffix].join('');
}
