import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { REST } from '../app/hooks/useOneAtATime';
import { tw } from './tw';

/**
 * Takes the second of two quick taps, when the first has changed what is shown. Where something has
 * just closed, that tap would press a button of the page below; where something has just opened, it
 * would close that again, or pay.
 */
export function TapShield({ shown }: { shown: number | boolean }) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    if (shown === settled) return;
    const timer = setTimeout(() => setSettled(shown), REST);
    return () => clearTimeout(timer);
  }, [shown, settled]);
  // Android leaves out views that show nothing, unless told not to.
  return shown === settled ? null : (
    <View collapsable={false} style={tw.style('absolute inset-0')} />
  );
}
