import { timeUntil } from '../../serverClock';
import type { GameState } from '../state';

/** How much of the result phase has gone, in percent, and how many milliseconds are left of it. */
export function untilNextGame({ phases, serverTimeOffset }: GameState) {
  const { waitingPhaseEndTimestamp: start, resultPhaseEndTimestamp: end } = phases;
  const duration = Math.max(timeUntil(end, serverTimeOffset), 0);
  return { startPercentage: duration ? 100 - (duration / (end - start)) * 100 : 100, duration };
}
