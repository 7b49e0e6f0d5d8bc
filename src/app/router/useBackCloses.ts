import { useCallback } from 'react';
import { useLatest } from '../hooks/useLatest';
import { useBackHandler } from './useBackHandler';

/** The hardware back button closes what lies over the page, and not the page. */
export function useBackCloses(isOpen: boolean, close: () => void) {
  const latest = useLatest(close);
  const onBackPressed = useCallback(() => {
    latest.current();
    return true;
  }, []);
  useBackHandler({ registerBackHandler: isOpen, onBackPressed });
}
