import type { ReactNode } from 'react';
import { LinearGradient } from 'react-native-svg';
import { GradientBg } from '../../ui/GradientBg';
import { tw } from '../../ui/tw';

/** Lets the live room shine through the upper part of the sheet. */
export const EntryEffectBackgroundSVG = ({ children }: { children: ReactNode }) => (
  <GradientBg
    gradientBgColor={['black', 'black']}
    gradientOpacity={[0.7, 1]}
    lastOffset={0.607}
    renderGradient={(id, stops) => (
      <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
        {stops}
      </LinearGradient>
    )}
    style={tw.style('grow shrink')}
  >
    {children}
  </GradientBg>
);
