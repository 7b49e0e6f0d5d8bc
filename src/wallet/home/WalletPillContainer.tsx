/*
 * Lays out a rounded row, with an optional icon at the left and the children in the rest of the
 * width.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { tw } from '../../ui/tw';

interface WalletPillContainerProps {
  /**
   * Without it no icon is drawn, and the children start at the padding.
   */
  imageIcon?: string;
  children: ReactNode;
}

export function WalletPillContainer({ imageIcon, children }: WalletPillContainerProps) {
  return (
    <View style={tw.style('flex-row items-center rounded-2xl bg-surface p-4')}>
      {imageIcon && <Icon iconUrl={imageIcon} iconSize="9" rightMargin="3" />}
      <View style={tw.style('between-h flex-1 gap-2')}>{children}</View>
    </View>
  );
}
