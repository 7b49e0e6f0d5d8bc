import { Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import type { Chip } from './cards';
import { StatusChip } from './StatusChip';
import type { PlanInfo } from './statusPages';

interface PlanCardProps extends Pick<PlanInfo, 'sentence' | 'link'> {
  chip: Chip;
  onPress: () => void;
}

/** How the plan stands, and a row that leads to more of it. */
export const PlanCard = ({ chip, sentence, link, onPress }: PlanCardProps) => (
  <LinearGradientBg
    gradientBgColor={['#002F5C', '#011426']}
    style={tw.style('rounded-2xl border-2 overflow-hidden', { borderColor: chip.bgColor })}
  >
    <View style={tw.style('items-center px-4 py-5')}>
      <View style={tw.style('center-h')}>
        <Text style={tw.style('body1 text-white')}>Your Plan is </Text>
        <StatusChip {...chip} />
      </View>
      <Text style={tw.style('subHead mt-3 text-white text-center')}>{sentence}</Text>
    </View>
    {link && (
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onPress}
        style={tw.style('between-h mx-4 py-3 border-t border-dashed border-white/50')}
      >
        <Text style={tw.style('body2Bold text-white')}>{link}</Text>
        <Icon iconUrl={ImageUrls.RIGHT_ARROW} iconSize="5" />
      </TouchableOpacity>
    )}
  </LinearGradientBg>
);
