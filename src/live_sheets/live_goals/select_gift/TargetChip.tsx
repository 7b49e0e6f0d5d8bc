/*
 * Draws one target number as a pressable chip. It keeps no state: the parent says whether it is
 * chosen, and the press only reports back, so a single choice at a time is the parent's rule.
 */
import { Text, TouchableOpacity } from 'react-native';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { theme } from '../../../ui/theme';
import { tw } from '../../../ui/tw';

interface TargetChipProps {
  quantity: number;
  isChosen: boolean;
  onPress: () => void;
}

const { purple, purpleButton, darkTertiaryBackground } = theme.colors;
const CHOSEN = [purple, purpleButton];
/**
 * One colour, still in a list, so both looks go through the same background component.
 */
const OTHER = [darkTertiaryBackground];

export const TargetChip = ({ quantity, isChosen, onPress }: TargetChipProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected: isChosen }}
    activeOpacity={0.8}
    onPress={onPress}
  >
    <LinearGradientBg
      gradientBgColor={isChosen ? CHOSEN : OTHER}
      style={tw.style('min-w-14 h-9 px-4 center-h rounded-lg overflow-hidden')}
    >
      <Text style={tw.style('body2Bold text-white')}>{quantity}</Text>
    </LinearGradientBg>
  </TouchableOpacity>
);
