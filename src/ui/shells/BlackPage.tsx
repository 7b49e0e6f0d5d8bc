import { View } from 'react-native';
import { SafeAreaViewWrapper, type SafeAreaViewWrapperProps } from '../SafeAreaViewWrapper';
import { tw } from '../tw';

/** Black on all of the space that it is given, on either platform. */
export function BlackPage({ style, children, underHomeBar }: SafeAreaViewWrapperProps) {
  return (
    <SafeAreaViewWrapper underHomeBar={underHomeBar}>
      <View style={tw.style('flex-1 bg-black', style)}>{children}</View>
    </SafeAreaViewWrapper>
  );
}
