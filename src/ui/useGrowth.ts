import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';

/** Goes from 0 to 1, once: for a bar that fills when it is first shown. */
export function useGrowth(duration = 2000): Animated.Value {
  const growth = useAnimatedValue(0);
  useEffect(() => {
    const growing = Animated.timing(growth, { toValue: 1, duration, useNativeDriver: true });
    growing.start();
    return () => growing.stop();
  }, [growth, duration]);
  return growth;
}
