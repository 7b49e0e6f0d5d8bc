import { useState } from 'react';
import { useLatest } from './useLatest';

/** Taps that follow each other faster are one press, and nobody has seen by then what it did. */
export const REST = 300;

/**
 * For presses that must not count twice, as on every button that moves money. A press starts the
 * action only when its last run has ended and the finger has rested since. A button that is disabled
 * meanwhile isn't enough: two taps can come before anything is drawn, or the answer between them.
 */
export function oneAtATime<Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  let isRunning = false;
  let resting: ReturnType<typeof setTimeout> | undefined;

  function rest() {
    clearTimeout(resting);
    resting = setTimeout(() => {
      resting = undefined;
    }, REST);
  }

  return async (...args) => {
    const isFree = !isRunning && !resting;
    rest();
    if (!isFree) return;
    isRunning = true;
    try {
      return await action(...args);
    } finally {
      isRunning = false;
      rest();
    }
  };
}

/** The same for an action of a component. The guard ends with it. */
export function useOneAtATime<Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  const latest = useLatest(action);
  const [run] = useState(() => oneAtATime((...args: Args) => latest.current(...args)));
  return run;
}
