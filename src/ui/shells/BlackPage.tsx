import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { type StyleInput, tw } from '../tw';

/** Black on all of the space that it is given, on either platform. */
export function BlackPage({ style, children }: { style?: StyleInput; children?: ReactNode }) {
  return (
    <SafeAreaViewWrapper>
      <View style={tw.style('flex-1 bg-black', style)}>{children}</View>
    </SafeAreaViewWrapper>
  );
}
