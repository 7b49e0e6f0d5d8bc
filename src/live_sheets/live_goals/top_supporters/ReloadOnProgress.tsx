import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useBattleData } from '../../../app/hooks/useBattleData';
import { liveGoalsProgressAtom } from '../../../app/screenValues';

/** Gifts may rain, on the phones of thousands at once. Each asks no more often than this. */
const REST = 2000;

interface ReloadOnProgressProps {
  /** What comes meanwhile is caught up with afterwards. */
  isWaiting: boolean;
  reload: () => void;
}

/** Has the supporters fetched again when gifts have come. Draws nothing, nor has the list drawn. */
export function ReloadOnProgress({ isWaiting, reload }: ReloadOnProgressProps) {
  const { secondaryBattleId } = useBattleData();
  const quantity = useAtomValue(liveGoalsProgressAtom)?.quantity;
  const newest = `${secondaryBattleId} ${quantity}`;
  // The list fetches its first page by itself.
  const last = useRef({ fetched: newest, at: 0 });
  const catchUp = useEffectEvent(() => {
    last.current = { fetched: newest, at: Date.now() };
    reload();
  });

  useEffect(() => {
    if (isWaiting || last.current.fetched === newest) return;
    const rest = Math.max(last.current.at + REST - Date.now(), 0);
    const timer = setTimeout(() => catchUp(), rest);
    return () => clearTimeout(timer);
  }, [isWaiting, newest]);
  return null;
}
