/*
 * Draws a short text on a small pill with a horizontal gradient, as wide as the text needs and no
 * wider than its parent.
 */
import { Text } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import type { RechargeBannerLook } from '../types';

interface BannerLabelProps {
  text: string;
  look: RechargeBannerLook['label'];
}

export function BannerLabel({ text, look = {} }: BannerLabelProps) {
  const { textColor, backgroundColor = {} } = look;
  const { startColor, endColor, startColorAlpha, endColorAlpha } = backgroundColor;
  // The gradient needs both colours; with one alone it gets null. A missing or zero alpha counts
  // as 1, while 0.5 stays 0.5.
  return (
    <LinearGradientBg
      horizontal
      gradientBgColor={startColor && endColor ? [startColor, endColor] : null}
      gradientOpacity={[startColorAlpha || 1, endColorAlpha || 1]}
      style={tw.style('self-start max-w-full center-h h-[15px] px-1.5 rounded overflow-hidden')}
    >
      <Text
        numberOfLines={1}
        style={tw.style('overlineBold text-white shrink', textColor ? { color: textColor } : null)}
      >
        {text}
      </Text>
    </LinearGradientBg>
  );
}
