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

  async function load(): Promise<ItemsSummary> {
    // From now on: what changes while the answer is on its way may be missing in it.
    isStale.current = false;
    const { data } = await LivestreamService.getActiveItems<{ data?: ItemsSummary }>();
    return data ?? latest.current.summary ?? {};
  }

  const {
    data: summary,
    error,
    reload,
  } = useFetchData(load, {
    backgroundReload: true,
    onFailureCall() {
      isStale.current = true;
    },
  });
  const latest = useLatest({ summary, isInView });

  /** For whoever has the summary in view again. */
  const refreshIfStale = useCallback(() => {
    if (isStale.current && latest.current.isInView()) reload();
  }, [reload]);

  /** For whoever has changed an item. */
  const refreshSummary = useCallback(() => {
    isStale.current = true;
    refreshIfStale();
  }, [refreshIfStale]);

  return { summary, error, reload, refreshIfStale, refreshSummary };
}
