import type { ReactNode } from 'react';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import { THEME_COLORS } from '../constants';

const [deep, light] = THEME_COLORS.BLUE;

/** Comes out from behind the card that says how the plan stands. */
export const BluePanel = ({ children }: { children: ReactNode }) => (
  <LinearGradientBg
    gradientBgColor={[light, deep]}
    style={tw.style('items-center -mt-16 pt-24 px-4 pb-8 rounded-3xl overflow-hidden')}
  >
    {children}
  </LinearGradientBg>
);
