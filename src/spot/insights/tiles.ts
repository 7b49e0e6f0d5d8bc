import { DISPLAY_TYPE } from '../constants';
import type { SpotMetric } from '../types';

/** The figures as they are drawn, each group in the server's order. Newer servers may know more types. */
export function tilesOf(metrics: SpotMetric[] = []) {
  const ofType = (wanted: string) => metrics.filter(({ type }) => type === wanted);
  return { strips: ofType(DISPLAY_TYPE.STRIP), boxes: ofType(DISPLAY_TYPE.BOX) };
}
