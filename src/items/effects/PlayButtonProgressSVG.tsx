import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { tw } from '../../ui/tw';
import { COUNTDOWN } from './useCountdown';

/** The time that is left, as the white part of the button. */
export function PlayButtonProgressSVG({ width }: { width: number }) {
  const passed = useAnimatedValue(0);

  useEffect(() => {
    const running = Animated.timing(passed, {
      toValue: 1,
      duration: COUNTDOWN,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    running.start();
    return () => running.stop();
  }, [passed]);

  // It slides out of the button, because the platform can't animate a width by itself.
  const translateX = passed.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <Animated.View
      pointerEvents="none"
      style={[tw.style('absolute inset-0'), { transform: [{ translateX }] }]}
    >
      <Svg width="100%" height="100%">
        <Rect width="100%" height="100%" rx={4} fill="white" />
      </Svg>
    </Animated.View>
  );
}
