import type { ReactNode } from 'react';
import { View } from 'react-native';
import { tw } from '../../ui/tw';

/** Shows through between its rows as a line, and not at all without any. */
export const Card = ({ children }: { children: ReactNode }) => (
  <View style={tw.style('mx-4 rounded-xl overflow-hidden gap-[1px] bg-darkTertiaryBackground')}>
    {children}
  </View>
);
