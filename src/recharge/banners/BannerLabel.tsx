import { Text } from 'react-native';
import { LinearGradientBg } from '../../ui/themed/LinearGradientBg';
import { tw } from '../../ui/tw';
import type { RechargeBannerLook } from '../types';

interface BannerLabelProps {
  text: string;
  look: RechargeBannerLook['label'];
}

export function BannerLabel({ text, look = {} }: BannerLabelProps) {
  const { textColor, backgroundColor = {} } = look;
  const { startColor, endColor, startColorAlpha, endColorAlpha } = backgroundColor;
  return (
    <LinearGradientBg
      horizontal
      gradientBgColor={startColor && endColor ? [startColor, endColor] : null}
      gradientOpacity={[startColorAlpha || 1, endColorAlpha || 1]}
      style={tw.style('self-start center-h h-[15px] px-1.5 rounded overflow-hidden')}
    >
      <Text style={tw.style('overlineBold text-white', textColor ? { color: textColor } : null)}>
        {text}
      </Text>
    </LinearGradientBg>
  );
}
