import type { ReactNode } from 'react';
import { RadialGradient } from 'react-native-svg';
import { GradientBg } from '../../ui/GradientBg';
import { tw } from '../../ui/tw';

/** A stage for the card in view. */
export const Spotlight = ({ children }: { children: ReactNode }) => (
  <GradientBg
    gradientBgColor={[tw.color('banner') ?? '', tw.color('banner') ?? '']}
    gradientOpacity={[0.6, 0]}
    lastOffset={1}
    renderGradient={(id, stops) => (
      <RadialGradient id={id} cx="50%" cy="58%" r="50%">
        {stops}
      </RadialGradient>
    )}
    style={tw.style('flex-1 justify-center')}
  >
    {children}
  </GradientBg>
);
