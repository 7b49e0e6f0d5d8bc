import { useMemo } from 'react';
import { useLocation } from '../../app/router/Router';
import { rawParams } from '../../app/router/referrer';

/**
 * The query values of the current location, as they were written. Those of an earlier one are gone:
 * a flag that let one person skip a check must not hold for the next.
 */
export function useSearchParams(): Record<string, string | undefined> {
  const { search } = useLocation();
  return useMemo(() => rawParams(search), [search]);
}
