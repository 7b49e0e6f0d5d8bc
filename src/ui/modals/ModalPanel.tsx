import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import type { Color } from '../theme';
import { type StyleInput, tw } from '../tw';

interface ModalPanelProps {
  /** Also behind the bar at the phone's lower edge. */
  bgColor?: Color;
  style?: StyleInput;
  children?: ReactNode;
}

/** The panel that a modal raises, its content clear of the bar at the phone's lower edge. */
export function ModalPanel({ bgColor = 'black', style, children }: ModalPanelProps) {
  const panel = `shrink bg-${bgColor} rounded-t-xl overflow-hidden`;
  return (
    <SafeAreaViewWrapper style={panel}>
      <View style={tw.style(panel, style)}>{children}</View>
    </SafeAreaViewWrapper>
  );
}
