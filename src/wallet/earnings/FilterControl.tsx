/*
 * Shows which period the chart covers, as a button that opens the choice of another.
 */
import { Text, TouchableOpacity } from 'react-native';
import type { MonthEntry } from '../../ui/dates';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';

interface FilterControlProps {
  /** None: all the time. */
  month: MonthEntry | null;
  /**
   * The press only reports; the month stays with the owner.
   */
  onPress: () => void;
}

export function FilterControl({ month, onPress }: FilterControlProps) {
  // The name serves twice, as the end of a text class and as a key of the theme's colours, so
  // another one must exist in both.
  const colour = month ? 'secondary' : 'disabled';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
      style={tw.style('center-h')}
      onPress={onPress}
    >
      <Text style={tw.style('subHead', `text-${colour}`)}>{month?.smallName ?? 'Life Time'}</Text>
      <Icon
        iconUrl={ImageUrls.CHEVRON_DOWN}
        iconSize="4"
        leftMargin="1"
        tintColor={theme.colors[colour]}
      />
    </TouchableOpacity>
  );
}
