/*
 * Floats a label up whenever the bid on a food changes, with one progress value driving both its
 * height and its fading.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Text, useAnimatedValue } from 'react-native';
import { tw } from '../../../ui/tw';
import { animateHelper } from './boardMotion';
import { useBid } from './useBid';

/** Tells for a moment how the bid has changed: "+50". */
export function BidChange({ itemId }: { itemId: string }) {
  const bid = useBid(itemId);
  const progress = useAnimatedValue(0);
  // Starts with the current bid, so bids that are there on mounting bring no label.
  const last = useRef(bid);
  const [label, setLabel] = useState('');

  useEffect(() => {
    const change = bid - last.current;
    // Noted before the early return, so after a drop to 0 the next change counts from 0.
    last.current = bid;
    progress.setValue(0);
    // Nobody took back coin by coin what has left the board.
    if (!bid || !change) return;
    // From 0 to 50 it reads "+50", from 50 to 40 "-10".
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
