/*
 * Draws a bordered row with its label set into the upper edge. The label's black background
 * interrupts the border line, so the box has to stand on black, as it does in IdForm.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';

interface LabelledBoxProps {
  /** Stands on the upper edge. */
  label: string;
  children: ReactNode;
}

export const LabelledBox = ({ label, children }: LabelledBoxProps) => (
  <View
    style={tw.style('between-h gap-3 min-h-13 px-4 py-3 rounded-lg border border-darkGrayBlue')}
  >
    <View style={tw.style('absolute -top-2 inset-x-3 flex-row')}>
      <Text numberOfLines={1} style={tw.style('caption text-fadeBlack px-1 bg-black shrink')}>
        {label}
      </Text>
    </View>
    {children}
  </View>
);
