import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { translate } from '../../../app/texts';
import { type StyleInput, tw } from '../../../ui/tw';

interface BottomPanelProps {
  /** The colour that dims the game. */
  dim: string;
  close: () => void;
  style?: StyleInput;
  children: ReactNode;
}

/** Stands at the lower edge, over the whole game. A tap above it closes it. */
export const BottomPanel = ({ dim, close, style, children }: BottomPanelProps) => (
  <View style={tw.style('absolute inset-0', { backgroundColor: dim })}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('close')}
      style={tw.style('flex-1')}
      onPress={close}
    />
    <View style={tw.style('shrink rounded-t-2xl bg-blueGreedy overflow-hidden', style)}>
      {children}
    </View>
  </View>
);
