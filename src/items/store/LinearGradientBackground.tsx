/*
 * Fills its parent with a vertical gradient, dark at both ends and purple in between.
 */
import { memo } from 'react';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { tw } from '../../ui/tw';
import { useGradientId } from '../../ui/useGradientId';

/** Purple light that falls on the middle of the shelves. */
export const LinearGradientBackground = memo(function LinearGradientBackground() {
  const id = useGradientId();
  // The gradient is measured in user units, not in shares of the height: its brightest line lies
  // near 331 (0.505208 × 655), and below 655 the last colour goes on.
  return (
    <Svg width="100%" height="100%" style={tw.style('absolute inset-0')}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="180" y1="0" x2="180" y2="655">
          <Stop offset="0" stopColor="#0E0020" />
          <Stop offset="0.505208" stopColor="#3B077D" />
          <Stop offset="1" stopColor="#0E0020" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
});
