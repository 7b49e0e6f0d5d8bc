import { useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';

/** A finger that lifts further away than this has changed its mind. */
const SLACK = 20;

type TapAreaProps = Omit<PressableProps, 'onPress'> & { onPress: () => void };

/**
 * Counts the taps of every finger. The platform hands the touches of one finger at a time to a press
 * area; whoever plays with both thumbs would lose each tap that begins before the last one ends.
 */
export function TapArea({ onPress, ...props }: TapAreaProps) {
  const isTaken = useRef(false);
  /** Where the fingers came down that the platform has passed over. */
  const others = useRef(new Map<string, GestureResponderEvent['nativeEvent']>());

  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPress={onPress}
      // The platform gives a finger to the area before it tells of the touch.
      onPressIn={() => {
        isTaken.current = true;
      }}
      onTouchStart={({ nativeEvent }) => {
        if (isTaken.current) others.current.delete(nativeEvent.identifier);
        else others.current.set(nativeEvent.identifier, nativeEvent);
        isTaken.current = false;
      }}
      onTouchEnd={({ nativeEvent }) => {
        const start = others.current.get(nativeEvent.identifier);
        others.current.delete(nativeEvent.identifier);
        if (start && distance(start, nativeEvent) < SLACK) onPress();
      }}
      onTouchCancel={({ nativeEvent }) => others.current.delete(nativeEvent.identifier)}
    />
  );
}

type Place = { pageX: number; pageY: number };
const distance = (one: Place, other: Place) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
