/*
 * Draws a card with its children on a gradient and a badge image laid across its upper edge. The
 * gradient needs a code for both ends; if either is missing, LinearGradientBg gets null for it and
 * the surface colour class is what the card itself asks for.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { WelcomeOffer } from '../types';

interface WelcomeBackFrameProps {
  /**
   * An undefined value falls back to an empty object, so both ends are then undefined and no
   * gradient is passed on.
   */
  colours: WelcomeOffer['backgroundGradient'];
  /** Lies over the upper edge. */
  badge?: string;
  children: ReactNode;
}

/** The card of the welcome back offer, before and after the payment. */
export const WelcomeBackFrame = ({
  colours: { start, end } = {},
  badge,
  children,
}: WelcomeBackFrameProps) => (
  <View style={tw.style('grow shrink pt-10')}>
    <LinearGradientBg
      gradientBgColor={start?.code && end?.code ? [start.code, end.code] : null}
      style={tw.style('grow shrink bg-surface rounded-t-3xl overflow-hidden')}
    >
      {children}
    </LinearGradientBg>
    <StyledImage url={badge} resizeMode="contain" style="absolute top-0 self-center w-20 h-20" />
  </View>
);
