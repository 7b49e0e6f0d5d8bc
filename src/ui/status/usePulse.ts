/*
 * Provides an animated value that swings for as long as the component is mounted.
 */
import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

const ANIMATION_DURATION = 2000;
const ANIMATION_EASING = Easing.bezier(0, 0, 0.2, 1);

/** Goes from 0 to 1 and back without end. */
export function usePulse(): Animated.Value {
  const pulse = useAnimatedValue(0);

  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: ANIMATION_DURATION,
        easing: ANIMATION_EASING,
        useNativeDriver: true,
      });
    // One round takes 4 seconds, two each way. It ends at 0, where the next begins, so there is no
    // jump.
    const pulsing = Animated.loop(Animated.sequence([to(1), to(0)]));
    pulsing.start();
    return () => pulsing.stop();
  }, [pulse]);

  return pulse;
}
