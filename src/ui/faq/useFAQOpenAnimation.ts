import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';

/** Fades an answer in and turns the chevron of its question. */
export function useFAQOpenAnimation(selected: boolean) {
  const height = useAnimatedValue(0);
  useEffect(() => {
    Animated.timing(height, {
      toValue: selected ? 1 : 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [height, selected]);

  const rotation = height.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return { rotation, height };
}
