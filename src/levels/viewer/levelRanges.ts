import type { LevelPreview } from '../types';

/** From the first to the last, both included. */
export interface LevelRange {
  minLevel: number;
  maxLevel: number;
}

const PAGE = 5;
const HIGHEST = 30;

/** The current level and those after it. It is asked for even above the highest, where others end. */
export const firstRange = (currentLevel = 1, highest = HIGHEST): LevelRange => ({
  minLevel: currentLevel,
  maxLevel: Math.max(currentLevel, Math.min(currentLevel + PAGE, highest)),
});

/** What follows the last known level, if anything does. */
export const nextRange = (lastLevel: number, highest = HIGHEST): LevelRange | null =>
  lastLevel < highest
    ? { minLevel: lastLevel + 1, maxLevel: Math.min(lastLevel + PAGE, highest) }
    : null;

/** Each level once, from the lowest up. What was fetched knows more than what the profile tells. */
export function mergeLevels(
  known: readonly LevelPreview[],
  fetched: readonly LevelPreview[] = [],
): LevelPreview[] {
  const levels = new Map([...known, ...fetched].map((level) => [level.levelId, level]));
  return [...levels.values()].sort((a, b) => (a.levelId ?? 0) - (b.levelId ?? 0));
}
