import { memo } from 'react';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';

/** Over a card's picture: white texts and bars can be read on any of them. */
const shade = (color: string, gradientOpacity: [number, number], place: string) =>
  memo(() => (
    <LinearGradientBg
      pointerEvents="none"
      gradientBgColor={[color, color]}
      gradientOpacity={gradientOpacity}
      style={tw.style('absolute inset-x-0', place)}
    />
  ));

export const CardTopGradient = shade('black', [0.2, 0], 'top-0 h-8');
export const CardBottomGradient = shade('black', [0, 0.3], 'bottom-0 h-32');
export const ScheduleTopGradient = shade(theme.colors.banner, [1, 0], 'top-0 h-[110px]');
