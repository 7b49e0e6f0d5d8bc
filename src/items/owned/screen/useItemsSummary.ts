import { useCallback, useRef } from 'react';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useLatest } from '../../../app/hooks/useLatest';
import { LivestreamService } from '../../../app/LivestreamService';
import type { ItemsSummary } from './summary';

/**
 * What the user owns, in short. Items change on other tabs and sheets, and the summary follows once
 * somebody looks at it: `isInView` tells.
 */
export function useItemsSummary(isInView: () => boolean) {
  const isStale = useRef(false);
  /** What a refresh leaves as it is when it fails. A load has nothing, and ends in an error. */
  const fallback = useRef<ItemsSummary | null>(null);

  async function load(): Promise<ItemsSummary> {
    const before = fallback.current;
    fallback.current = null;
    // From now on: what changes while the answer is on its way may be missing in it.
    isStale.current = false;
    try {
      const { data } = await LivestreamService.getActiveItems<{ data?: ItemsSummary | null }>();
      // The tabs stay, or one could vanish under the user's finger.
      return before ? { ...before, ...data, userItemTabs: before.userItemTabs } : (data ?? {});
    } catch (error) {
      if (!before) throw error;
      isStale.current = true;
      return before;
    }
  }

  const { data, error, reload } = useFetchData(load);
  const latest = useLatest({ data, isInView });

  /** For whoever has the summary in view again. */
  const refreshIfStale = useCallback(() => {
    if (!isStale.current || !latest.current.isInView()) return;
    fallback.current = latest.current.data;
    reload();
  }, [reload]);

  /** For whoever has changed an item. */
  const refreshSummary = useCallback(() => {
    isStale.current = true;
    refreshIfStale();
  }, [refreshIfStale]);

  return { summary: data, error, reload, refreshIfStale, refreshSummary };
}
