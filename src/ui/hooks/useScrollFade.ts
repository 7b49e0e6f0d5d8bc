import { useMemo } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useAnimatedValue,
} from 'react-native';

interface ScrollFade {
  /** The scroll offsets between which it comes, in points. */
  from: number;
  to: number;
  useNativeDriver?: boolean;
  /** Hears every offset. Always the same function. */
  onOffset?: (offset: number) => void;
}

/** An opacity that follows an `Animated.ScrollView`, without drawing anything anew. */
export function useScrollFade({ from, to, useNativeDriver = true, onOffset }: ScrollFade) {
  const scrollY = useAnimatedValue(0);
  const onScroll = useMemo(
    () =>
      Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver,
        // Without it nothing has to leave the native side.
        listener:
          onOffset &&
          (({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
            onOffset(nativeEvent.contentOffset.y)),
      }),
    [scrollY, useNativeDriver, onOffset],
  );
  const opacity = useMemo(
    () =>
      scrollY.interpolate({
        inputRange: [from, to],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
    [scrollY, from, to],
  );
  return { scrollY, onScroll, opacity };
}
