/*
 * Shows the two halves of the day as stacked tabs; the choice itself lives with the caller, which
 * passes it back as a prop after onSelect.
 */
import { Pressable, Text, View } from 'react-native';
import { tw } from '../tw';
import { Period } from './period';

interface SelectAmPmProps {
  selected: Period;
  onSelect: (period: Period) => void;
}

/**
 * Listed from top to bottom, which is why the first rounds its upper corners and the second its
 * lower ones.
 */
const tabs = [
  { period: Period.AM, text: 'AM', corners: 'rounded-t-lg' },
  { period: Period.PM, text: 'PM', corners: 'rounded-b-lg' },
];

export function SelectAmPm({ selected, onSelect }: SelectAmPmProps) {
  return (
    <View accessibilityRole="tablist" style={tw.style('ml-1')}>
      {tabs.map(({ period, text, corners }) => {
        // The selected tab is disabled too, so onSelect hears only of a change: while AM is
        // selected, only PM can be pressed.
        const isSelected = period === selected;
        return (
          <Pressable
            key={text}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            disabled={isSelected}
            onPress={() => onSelect(period)}
            style={tw.style('center-h w-10 h-6', corners, isSelected ? 'bg-primary' : 'bg-surface')}
          >
            <Text style={tw.style('subHeadBold', isSelected ? 'text-black' : 'text-disabled')}>
              {text}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
