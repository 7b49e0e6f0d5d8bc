import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { selectedGiftAtom } from '../trayValues';

/** Selects the gift that the tray was opened for, until the user has chosen. Draws nothing. */
export function Preselection({ select }: { select: () => void }) {
  const selectedGift = useAtomValue(selectedGiftAtom);
  const values = useStore();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the selection counts
  useEffect(() => {
    // The gift may stand in several categories, and one of its tiles has been first.
    if (!values.get(selectedGiftAtom)) select();
  }, [selectedGift]);
  return null;
}
