import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react';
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

/** What follows from a growth in each moment. Draws again only when that changes. */
export function useWhileGrowing<Result extends string | undefined>(
  growth: Animated.Value,
  follow: (grown: number) => Result,
): Result {
  const grown = useRef(0);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const listener = growth.addListener(({ value }) => {
        grown.current = value;
        onChange();
      });
      return () => growth.removeListener(listener);
    },
    [growth],
  );
  return useSyncExternalStore(subscribe, () => follow(grown.current));
}
