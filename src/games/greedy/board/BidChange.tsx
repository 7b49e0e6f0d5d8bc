import { useEffect, useRef, useState } from 'react';
import { Animated, Text, useAnimatedValue } from 'react-native';
import { tw } from '../../../ui/tw';
import { animateHelper } from './boardMotion';

/** Tells for a moment how the bid has changed: "+50". */
export function BidChange({ bid }: { bid?: number }) {
  const progress = useAnimatedValue(0);
  const last = useRef(bid ?? 0);
  const [label, setLabel] = useState('');

  useEffect(() => {
    const change = (bid ?? 0) - last.current;
    last.current = bid ?? 0;
    progress.setValue(0);
    // Nobody took back coin by coin what has left the board.
    if (!bid || !change) return;
    setLabel(change > 0 ? `+${change}` : `${change}`);
    animateHelper(progress, 1, 600, 100).start();
  }, [bid, progress]);

  const opacity = progress.interpolate({
    inputRange: [0, 0.5, 0.75, 1],
    outputRange: [0, 1, 1, 0],
  });
  const translateY = progress.interpolate({
    inputRange: [0, 0.75, 1],
    outputRange: [0, -15, -15],
  });
  return (
    <Animated.View
      pointerEvents="none"
      style={[tw.style('absolute top-2'), { opacity, transform: [{ translateY }] }]}
    >
      <Text style={tw.style('body2Bold text-white')}>{label}</Text>
    </Animated.View>
  );
}
