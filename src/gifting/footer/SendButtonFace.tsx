/*
 * Lays its children on a coloured disc that fills the parent, and animates the opacity of the
 * whole whenever `isShown` changes.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { tw } from '../../ui/tw';

interface SendButtonFaceProps {
  isShown: boolean;
  color?: string;
  /** In milliseconds. */
  fadeTime: number;
  children: ReactNode;
}

/** One look of the send button. Fades in while the others fade out. */
export function SendButtonFace({ isShown, color, fadeTime, children }: SendButtonFaceProps) {
  // The argument counts at the first render alone, so a face that starts out shown is opaque at
  // once. Later changes go through the effect.
  const opacity = useAnimatedValue(isShown ? 1 : 0);

  // A new timing on the same value takes over from a running one and goes on from the opacity
  // reached, so quick changes do not jump.
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: fadeTime,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [opacity, isShown, fadeTime]);

  return (
    <Animated.View
      style={[
        tw.style('absolute inset-0 center-h rounded-full overflow-hidden'),
        { backgroundColor: color, opacity },
      ]}
    >
      {children}
    </Animated.View>
  );
}
