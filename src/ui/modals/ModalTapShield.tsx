import { atom, useAtomValue, useSetAtom } from 'jotai';
import { createContext, use, useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { REST } from '../../app/hooks/useOneAtATime';
import { useLocation } from '../../app/router/Router';
import { tw } from '../tw';

/** How often something in this root view has made way for what it had covered or kept waiting. */
const changesAtom = atom(0);

/**
 * Covers a window for a moment when it has opened and after each change, for whoever taps then has
 * meant what stood there before. The second of two quick taps would close what the first has opened,
 * press what it has uncovered, or pay. Every root view has one, and so does every modal, which is a
 * window of its own.
 */
export function ModalTapShield() {
  const shown = `${useAtomValue(changesAtom)} ${useLocation().pathname}`;
  const [settled, setSettled] = useState('');
  useEffect(() => {
    if (shown === settled) return;
    const timer = setTimeout(() => setSettled(shown), REST);
    return () => clearTimeout(timer);
  }, [shown, settled]);
  // Android leaves out views that show nothing, unless told not to.
  return shown === settled ? null : (
    <View testID="tap-shield" collapsable={false} style={tw.style('absolute inset-0')} />
  );
}

/** False around a page that waits beside or under another one. What changes there is under no thumb. */
export const InSight = createContext(true);

/** Raises the shield when the caller goes, and whenever it shows something else. */
export function useTapShield(shown?: unknown) {
  const countChange = useSetAtom(changesAtom);
  const isInSight = useLatest(use(InSight));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cleanup runs when it changes
  useLayoutEffect(
    () => () => {
      if (isInSight.current) countChange((count) => count + 1);
    },
    [shown, countChange],
  );
}
