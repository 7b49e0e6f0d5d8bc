import { useEffect, useRef } from 'react';
import { Pressable, Text } from 'react-native';
import { tw } from '../../ui/tw';

const REPEAT_DELAY = 300;
const REPEAT_INTERVAL = 50;

interface CounterKeyProps {
  sign: string;
  accessibilityLabel: string;
  /** Steps on while the key is held. */
  repeats: boolean;
  step: () => void;
  /** The finger is off the key again. */
  onRelease: () => void;
}

/** Steps once at the first touch. */
export function CounterKey({
  sign,
  accessibilityLabel,
  repeats,
  step,
  onRelease,
}: CounterKeyProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // One call stops the delay and the interval alike.
  const stop = () => clearTimeout(timer.current);
  useEffect(() => () => clearTimeout(timer.current), []);

  function repeat() {
    timer.current = setTimeout(() => {
      timer.current = setInterval(step, REPEAT_INTERVAL);
    }, REPEAT_DELAY);
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={{ top: 8, bottom: 8 }}
      onPressIn={step}
      onLongPress={repeats ? repeat : undefined}
      onPressOut={() => {
        stop();
        onRelease();
      }}
      style={({ pressed }) => tw.style('w-8 h-full center-h', pressed && 'opacity-50')}
    >
      <Text style={tw.style('title')}>{sign}</Text>
    </Pressable>
  );
}
