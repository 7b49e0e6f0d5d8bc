import { useEffect, useState } from 'react';
import { useLatest } from '../../app/hooks/useLatest';
import { isAppAway, onReturnToApp } from '../../app/host/onReturnToApp';

const SECOND = 1000;
const FROM = 10;
/** In milliseconds. The last second is for the 0. */
export const COUNTDOWN = (FROM + 1) * SECOND;

/**
 * Counts from 10 to 0, and calls `onEnd` once, before the eyes of the user. Whoever has another app
 * open or the phone locked when the time is over gets all of it again, and can still say no.
 */
export function useCountdown(onEnd: () => void) {
  const [end, setEnd] = useState(() => Date.now() + COUNTDOWN);
  const [seconds, setSeconds] = useState(FROM);
  const latest = useLatest(onEnd);

  useEffect(() => {
    const count = () => setSeconds(Math.max(0, Math.ceil((end - Date.now()) / SECOND) - 1));
    count();
    const ticking = setInterval(() => {
      count();
      if (Date.now() < end || isAppAway()) return;
      clearInterval(ticking);
      latest.current();
    }, SECOND / 4);

    const stopListening = onReturnToApp(() => {
      if (Date.now() < end) return;
      // It may be due already.
      clearInterval(ticking);
      setEnd(Date.now() + COUNTDOWN);
    });
    return () => {
      clearInterval(ticking);
      stopListening();
    };
  }, [end]);

  return { seconds, end };
}
