import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { type StyleInput, tw } from '../tw';

/** The black panel that a modal raises, its content clear of the bar at the phone's lower edge. */
export function ModalPanel({ style, children }: { style?: StyleInput; children?: ReactNode }) {
  return (
    <SafeAreaViewWrapper style={panel}>
      <View style={tw.style(panel, style)}>{children}</View>
    </SafeAreaViewWrapper>
  );
}

const panel = 'shrink bg-black rounded-t-xl overflow-hidden';
