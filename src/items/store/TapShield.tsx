import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { REST } from '../../app/hooks/useOneAtATime';
import { tw } from '../../ui/tw';

/**
 * Lies over a question that has just come up. The second of two quick taps on whatever has led to it
 * would send it away, or say yes.
 */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), REST);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={tw.style('absolute inset-0')} />;
}
