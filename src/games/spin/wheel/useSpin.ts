import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { useLatest } from '../../../app/hooks/useLatest';
import { angleOf, SWING } from './turns';

interface SpinOptions {
  /** The place of the prize that was drawn. */
  place: number | null;
  onStart: () => void;
  /** Not called when the wheel leaves the screen before. */
  onRest: () => void;
}

/** Turns the wheel onto a prize, once there is one. Yields how it stands. */
export function useSpin({ place, ...listeners }: SpinOptions) {
  const angle = useAnimatedValue(0);
  const opacity = useAnimatedValue(1);
  const latest = useLatest(listeners);

  useEffect(() => {
    if (place === null) return;
    const useNativeDriver = true;
    const spin = Animated.sequence([
      Animated.timing(angle, { toValue: SWING, duration: 500, useNativeDriver }),
      Animated.timing(angle, {
        toValue: angleOf(place),
        duration: 4500,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }),
      // First the player sees where it stands.
      Animated.timing(opacity, { toValue: 0.7, delay: 300, duration: 100, useNativeDriver }),
    ]);
    latest.current.onStart();
    spin.start(({ finished }) => finished && latest.current.onRest());
    return () => spin.stop();
  }, [place, angle, opacity]);

  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return { opacity, transform: [{ rotate }] };
}
