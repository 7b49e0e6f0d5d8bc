/*
 * Draws a pressable `View All` label and, for a count above zero, a red badge with the number; a
 * missing count is taken as 0.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { tw } from '../../../ui/tw';

interface ViewAllProps {
  /** How much there is. */
  count?: number;
  onPress: () => void;
}

export function ViewAll({ count = 0, onPress }: ViewAllProps) {
  // The badge hangs on `count > 0`, a boolean: a bare `count &&` would put a 0 outside a `Text`,
  // which React Native rejects.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      hitSlop={12}
      style={tw.style('center-h')}
    >
      <Text style={tw.style('subHeadBold text-white')}>View All</Text>
      {count > 0 && (
        <View style={tw.style('ml-2 min-w-5 h-5 px-1.5 rounded-full bg-red center-h')}>
          <Text style={tw.style('captionBold text-white')}>{count}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}
