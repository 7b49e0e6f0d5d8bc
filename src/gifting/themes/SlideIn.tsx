/*
 * Starts its children 400 units to the right and moves them into place in 600 ms at constant
 * speed.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

/** Brings its content in from the right. */
export function SlideIn({ children }: { children: ReactNode }) {
  const translateX = useAnimatedValue(400);
  // The animated value stays the same between renders, so this runs on mounting only.
  useEffect(() => {
    Animated.timing(translateX, {
      toValue: 0,
      duration: 600,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [translateX]);
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}
