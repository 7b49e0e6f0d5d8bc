/*
 * Fills its parent with a gradient that runs from the top right corner to the bottom left.
 */
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { type StyleInput, tw } from '../../ui/tw';
import { useGradientId } from '../../ui/useGradientId';

export function FlashSaleBannerBackgroundSVG({ style }: { style?: StyleInput }) {
  // The gradient and the fill that refers to it must carry the same id.
  const id = useGradientId();
  return (
    <Svg width="100%" height="100%" style={tw.style(style)}>
      <Defs>
        <LinearGradient id={id} x1="100%" y1="0%" x2="0%" y2="100%">
          <Stop offset={0} stopColor="#A51469" />
          <Stop offset={1} stopColor="#9E0F2F" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
