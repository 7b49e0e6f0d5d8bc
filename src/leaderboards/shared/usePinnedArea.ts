import { useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent, useAnimatedValue } from 'react-native';

/** Until it is measured. */
const USUAL_HEIGHT = 320;

/** Follows the list that a pinned row lies on: `onLayout` is for its area, `onScroll` for itself. */
export function usePinnedArea() {
  const [height, setHeight] = useState(USUAL_HEIGHT);
  const offset = useAnimatedValue(0);
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: true,
      }),
    [offset],
  );
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return { height, offset, onLayout, onScroll };
}
