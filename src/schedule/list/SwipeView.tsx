import { type ReactNode, useState } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  useAnimatedValue,
  View,
} from 'react-native';
import { tw } from '../../ui/tw';
import { isSwipe, restingPlace } from './swiping';

interface SwipeViewProps {
  displayedComponent: ReactNode;
  /** Lies underneath, at the right end. */
  hiddenComponent: ReactNode;
  /** Fixed for the life of the row. */
  swipeEnabled?: boolean;
  /** How far the row must be pulled to stay open, in points. Then it opens twice as far. */
  leftThresholdValue?: number;
}

/** Milliseconds for each point of the way. */
const PACE = 2;

/** A row that a finger pulls aside. */
export function SwipeView({
  displayedComponent,
  hiddenComponent,
  swipeEnabled = true,
  leftThresholdValue = 37,
}: SwipeViewProps) {
  const offset = useAnimatedValue(0);
  const [{ panHandlers }] = useState(() => {
    let start = 0;

    function letGo(_event: unknown, { dx }: PanResponderGestureState) {
      const place = start + dx;
      const toValue = restingPlace(place, leftThresholdValue);
      const duration = PACE * Math.abs(toValue - place);
      // Not by the native driver: a finger may catch the row, and must know where it is.
      Animated.timing(offset, { toValue, duration, useNativeDriver: false }).start();
    }

    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, gesture) => swipeEnabled && isSwipe(gesture),
      onPanResponderGrant: () =>
        offset.stopAnimation((place) => {
          start = place;
        }),
      onPanResponderMove: (_event, { dx }) => offset.setValue(start + dx),
      // The list stays where it is until the row is let go.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: letGo,
      // A call comes in, or the phone is locked.
      onPanResponderTerminate: letGo,
    });
  });

  return (
    <View style={tw.style('w-full bg-surface overflow-hidden')}>
      {swipeEnabled && hiddenComponent}
      <Animated.View {...panHandlers} style={{ transform: [{ translateX: offset }] }}>
        {displayedComponent}
      </Animated.View>
    </View>
  );
}
