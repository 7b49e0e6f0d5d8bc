import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

const FADE_OUT = 600;
const FADE_IN = 500;

/** An opacity that sinks and comes back for as long as `isBlinking`. */
export function useBlinking(isBlinking: boolean) {
  /** From 0 to 1: as one animation for the whole blink the phone repeats it without the script. */
  const blink = useAnimatedValue(0);

  useEffect(() => {
    if (!isBlinking) return;
    const blinking = Animated.loop(
      Animated.timing(blink, {
        toValue: 1,
        duration: FADE_OUT + FADE_IN,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    blinking.start();
    return () => blinking.stop();
  }, [blink, isBlinking]);

  return blink.interpolate({
    inputRange: [0, FADE_OUT / (FADE_OUT + FADE_IN), 1],
    outputRange: [1, 0.3, 1],
  });
}
