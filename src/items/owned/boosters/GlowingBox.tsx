import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { tw } from '../../../ui/tw';

const BOOSTER_BORDER_GRADIENT = ['#57A35A', '#727272', '#727272', '#5792AC'];

interface GlowingBoxProps {
  /** Of the glow, as in CSS. */
  color?: string;
  horizontal?: boolean;
  children: ReactNode;
}

/** A black box with a thin border of several colours. */
export function GlowingBox({ color = 'rgb(0, 255, 135)', horizontal, children }: GlowingBoxProps) {
  return (
    <LinearGradientBg
      horizontal={horizontal}
      gradientBgColor={BOOSTER_BORDER_GRADIENT}
      borderRadius={4}
      style={[tw.style('p-px rounded'), { boxShadow: `0 0 12px ${color}` }]}
    >
      <View style={tw.style('rounded-[3px] bg-black')}>{children}</View>
    </LinearGradientBg>
  );
}
