import { useLayoutEffect, useRef } from 'react';

/**
 * Lets a listener or a timer that outlives its drawing see the newest value. React's own effect
 * events would do, if they didn't keep the first drawing's values inside `memo`.
 */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
