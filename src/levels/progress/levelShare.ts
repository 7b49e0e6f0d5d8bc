import type { LevelProfile } from '../types';

/** Points that a user has gained within their level, and those that lead to the next one. */
export function levelShare({ curPoints, curLevel, nextLevel }: LevelProfile) {
  const base = curLevel?.minPoints ?? 0;
  // After the highest level nothing is missing.
  if (!nextLevel?.minPoints) return { gained: base, needed: base };
  return { gained: (curPoints ?? base) - base, needed: nextLevel.minPoints - base };
}
