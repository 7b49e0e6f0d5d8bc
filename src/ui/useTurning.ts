/*
 * Runs an endless animation from 0 to 1 and hands it out as degrees, so 0.25 is 90deg.
 */
import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

/** The angle of something that turns without end, `time` milliseconds for a round. */
export function useTurning(time: number, isTurning = true) {
  const turn = useAnimatedValue(0);

  useEffect(() => {
    if (!isTurning) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: time,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    turning.start();
    // Also runs when `time` changes; the reset puts a stopped drawing upright and starts the next
    // run from 0.
    return () => {
      turning.stop();
      turn.setValue(0);
    };
  }, [turn, time, isTurning]);

  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
}
