import { useCallback, useEffect, useRef } from 'react';

/** Gives a function that runs the latest `act` once its calls have paused for `wait` ms. */
export function useWhenQuiet(act: () => void, wait: number): () => void {
  const latest = useRef(act);
  useEffect(() => {
    latest.current = act;
  });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), wait);
  }, [wait]);
}
