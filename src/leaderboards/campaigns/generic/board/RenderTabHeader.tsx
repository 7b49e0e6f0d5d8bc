/*
 * Draws one tab label, with a gradient behind it while it is selected.
 */
import { Text, TouchableOpacity } from 'react-native';
import { LinearGradientBg } from '../../../../ui/LinearGradientBg';
import { tw } from '../../../../ui/tw';
import type { TabBarLook } from '../campaignDocument';

interface RenderTabHeaderProps {
  label: string;
  isSelected: boolean;
  /**
   * `selectedTypeClasses` style the box of the selected tab, whereas `normalTypeClasses` style the
   * text of the others.
   */
  look: TabBarLook;
  onPress: () => void;
}

/** The label of a tab. The selected one takes a quarter of the bar, or what a long text needs. */
export function RenderTabHeader({ label, isSelected, look, onPress }: RenderTabHeaderProps) {
  // The others share what the selected tab leaves. In a bar 360 wide with three tabs, a short
  // selected label takes 90 and the other two 135 each; a long one grows to 216 at most and is
  // then cut to one line.
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      activeOpacity={0.8}
      onPress={onPress}
      style={tw.style(
        'items-center justify-center',
        isSelected
          ? ['min-w-1/4 max-w-3/5 px-3 rounded-full overflow-hidden', look.selectedTypeClasses]
          : 'flex-1 px-1',
      )}
    >
      {isSelected && (
        <LinearGradientBg
          gradientBgColor={look.selectedTabHeaderGradientColors}
          style={tw.style('absolute inset-0')}
        />
      )}
      <Text
        numberOfLines={1}
        style={tw.style(
          'subHeadBold',
          isSelected ? 'text-white' : ['text-primaryWhite', look.normalTypeClasses],
        )}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}
