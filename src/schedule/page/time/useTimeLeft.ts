import { useEffect, useState } from 'react';
import { useLatest } from '../../../app/hooks/useLatest';

const SECOND = 1000;

/** Counts down second by second, and on a locked phone, too. `onUp` is called once, by a tick. */
export function useTimeLeft(timeLeft: number, onUp: () => void): number {
  const [start] = useState(() => ({ timeLeft: Math.max(timeLeft, 0), clock: Date.now() }));
  const [left, setLeft] = useState(start.timeLeft);
  const latestOnUp = useLatest(onUp);

  useEffect(() => {
    let ticking: ReturnType<typeof setTimeout>;
    const passed = () => Date.now() - start.clock;

    function tick() {
      const seconds = Math.floor(passed() / SECOND);
      const now = Math.max(start.timeLeft - seconds * SECOND, 0);
      setLeft(now);
      if (now > 0) wait();
      else latestOnUp.current();
    }
    /** No interval: each of its ticks is a little late, until one second is never shown. */
    function wait() {
      ticking = setTimeout(tick, SECOND - (passed() % SECOND));
    }

    wait();
    return () => clearTimeout(ticking);
  }, [start]);

  return left;
}
