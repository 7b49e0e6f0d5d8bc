/*
 * Draws its children over the document's gameBackground, which is either a picture or a set of
 * gradient colours.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { StyledImage } from '../../../ui/StyledImage';
import { type StyleInput, tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';

interface GameBackgroundProps {
  style?: StyleInput;
  children?: ReactNode;
}

/** The picture or the colours behind all that belongs to the game. */
export function GameBackground({ style, children }: GameBackgroundProps) {
  const { gameBackground } = useGreedyDocument().document;
  // A string is taken as the address of a picture, anything else as gradient colours. The picture
  // is drawn before the children, so that it lies behind them, and is clipped to the box.
  if (typeof gameBackground !== 'string') {
    return (
      <LinearGradientBg gradientBgColor={gameBackground} style={tw.style(style)}>
        {children}
      </LinearGradientBg>
    );
  }
  return (
    <View style={tw.style('overflow-hidden', style)}>
      <StyledImage url={gameBackground} accessible={false} style="absolute inset-0" />
      {children}
    </View>
  );
}
