import { useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import type { LevelPreview, LevelProfile } from '../types';
import { firstRange, mergeLevels, nextRange } from './levelRanges';

export type LevelPreviews = ReturnType<typeof useLevelPreviews>;

/** The levels from the user's own up, some at a time, and the one that the page is about. */
export function useLevelPreviews({ curLevel, maxLevel }: LevelProfile = {}) {
  const [levels, setLevels] = useState<LevelPreview[]>(curLevel ? [curLevel] : []);
  const [selectedId, setSelectedId] = useState(curLevel?.levelId);
  const [range, setRange] = useState(() => firstRange(curLevel?.levelId, maxLevel));

  const { loading, error } = useFetchData(
    LivestreamService.getNextLevelPreview<{ data?: { levels?: LevelPreview[] } }>,
    {
      fetchParams: range,
      onSuccessCall: ({ data }) => setLevels((known) => mergeLevels(known, data?.levels)),
    },
  );
  const last = levels.at(-1)?.levelId ?? 0;

  return {
    data: levels,
    isRefreshing: loading,
    // An answer without the levels asked for would be asked for again at once, and for ever.
    hasFailed: !!error || last < range.minLevel,
    fetchNextPage() {
      const next = nextRange(last, maxLevel);
      if (next && !loading) setRange(next);
    },
    selected: levels.find(({ levelId }) => levelId === selectedId) ?? levels[0],
    select: ({ levelId }: LevelPreview) => setSelectedId(levelId),
  };
}
