import { useEffect } from 'react';
import { useLatest } from '../../app/hooks/useLatest';
import type { FlashSaleMeta } from '../types';

const SECOND = 1000;

/** Hears of a sale's end, also where no countdown is shown. */
export function useSaleEnd(
  sale: FlashSaleMeta | undefined,
  serverTimeOffset: number,
  onEnd: () => void,
) {
  const expiryTime = sale?.expiryTime;
  const latest = useLatest({ serverTimeOffset, onEnd });

  useEffect(() => {
    if (!expiryTime) return;
    const ticking = setInterval(() => {
      // A second later, so that the server surely knows, too.
      if (Date.now() + latest.current.serverTimeOffset < expiryTime + SECOND) return;
      clearInterval(ticking);
      latest.current.onEnd();
    }, SECOND);
    return () => clearInterval(ticking);
  }, [expiryTime]);
}
