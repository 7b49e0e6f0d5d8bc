import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { REST } from '../../../app/hooks/useOneAtATime';
import { tw } from '../../../ui/tw';

/**
 * Takes the second of two quick taps. Where a panel has just closed it would bid on a food, or leave
 * the game; where one has just opened it would close that again.
 */
export function TapShield({ openPanels }: { openPanels: number }) {
  const [settled, setSettled] = useState(openPanels);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(openPanels), REST);
    return () => clearTimeout(timer);
  }, [openPanels]);
  // Android leaves out views that show nothing, unless told not to.
  return openPanels === settled ? null : (
    <View collapsable={false} style={tw.style('absolute inset-0')} />
  );
}
