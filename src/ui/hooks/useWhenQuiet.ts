import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '../../app/hooks/useLatest';

/** Gives a function that runs the latest `act` once its calls have paused for `wait` ms. */
export function useWhenQuiet(act: () => void, wait: number): () => void {
  const latest = useLatest(act);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), wait);
  }, [wait]);
}
