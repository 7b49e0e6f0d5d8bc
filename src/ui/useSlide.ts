import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { useLatest } from '../app/hooks/useLatest';
import { startInteraction } from './afterInteractions';

/** Further than any screen is long, for as long as the size isn't known. */
const OUT_OF_SIGHT = 500_000;

/**
 * Slides a sheet in from the edge of the screen and out again, a millisecond for each point of its
 * size. `onLeft` is called when it has left by itself; whoever removes it earlier knows.
 */
export function useSlide(onLeft: () => void, isAnimated = true) {
  /** From 0, out of sight, to 1, in its place. */
  const presence = useAnimatedValue(isAnimated ? 0 : 1);
  const travel = useAnimatedValue(OUT_OF_SIGHT);
  const offset = useMemo(
    () => Animated.multiply(travel, Animated.subtract(1, presence)),
    [travel, presence],
  );

  const size = useRef(0);
  const isLeaving = useRef(false);
  const [stage, setStage] = useState<'here' | 'leaving' | 'gone'>('here');
  const latestOnLeft = useLatest(onLeft);

  const comeToRest = useRef(() => {});
  useLayoutEffect(() => {
    if (!isAnimated) return;
    comeToRest.current = startInteraction();
    return () => comeToRest.current();
  }, [isAnimated]);

  function slideTo(toValue: 0 | 1, onEnd: () => void) {
    travel.setValue(size.current);
    Animated.timing(presence, { toValue, duration: size.current, useNativeDriver: true }).start(
      // A slide that was cut short has been taken over by the next one, or removed.
      ({ finished }) => finished && onEnd(),
    );
  }

  function tellOwner() {
    latestOnLeft.current();
    setStage('gone');
  }

  return {
    /** How far the sheet is pushed out, in points. */
    offset,
    presence,
    /**
     * For an owner that keeps the sheet after it was told: the sheet gives way to the area around
     * it, where each tap calls the owner again.
     */
    display: stage === 'gone' ? ('none' as const) : undefined,
    /** What is pressed on the way out, such as "Buy", would go on without the sheet. */
    pointerEvents: stage === 'here' ? ('auto' as const) : ('none' as const),

    /** Wants to hear of every layout. The first brings the sheet in, and so does `startsOver`. */
    resize(newSize: number, startsOver = false) {
      if (!isAnimated || isLeaving.current || newSize === size.current) return;
      const isFirst = size.current === 0;
      size.current = newSize;
      if (!isFirst && !startsOver) return;
      presence.setValue(0);
      slideTo(1, comeToRest.current);
    },

    leave() {
      if (!isAnimated || stage === 'gone') return onLeft();
      if (isLeaving.current) return;
      isLeaving.current = true;
      setStage('leaving');
      if (size.current === 0) tellOwner();
      else slideTo(0, tellOwner);
    },
  };
}
