import { useState } from 'react';
import { useLatest } from './useLatest';

/**
 * Lets a press start the action only when its last run has ended. Two presses can come before
 * anything is drawn, so a button that is disabled meanwhile isn't enough.
 */
export function useOneAtATime<Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  const latest = useLatest(action);
  const [run] = useState(() => {
    let isRunning = false;
    return async (...args: Args) => {
      if (isRunning) return;
      isRunning = true;
      try {
        return await latest.current(...args);
      } finally {
        isRunning = false;
      }
    };
  });
  return run;
}
