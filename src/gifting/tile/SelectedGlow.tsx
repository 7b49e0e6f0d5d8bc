/*
 * Fades and grows a background with a single spring on mount. The tile mounts it only while its
 * gift is selected, so each new selection starts again from 0.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { tw } from '../../ui/tw';

/** Lights up behind the selected gift. */
export function SelectedGlow() {
  const presence = useAnimatedValue(0);
  useEffect(() => {
    Animated.spring(presence, { toValue: 1, speed: 24, useNativeDriver: true }).start();
  }, [presence]);

  // Halfway, at 0.5, the scale is 0.85.
  const scale = presence.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] });
  return (
    <Animated.View
      style={[
        tw.style('absolute inset-0 rounded-lg bg-darkTertiaryBackground'),
        { opacity: presence, transform: [{ scale }] },
      ]}
    />
  );
}
