import { Text, TouchableOpacity } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Icon } from '../../ui/Icon';
import { tw } from '../../ui/tw';
import type { ActionDescription } from './actions';

interface ActionRowProps extends Pick<ActionDescription, 'text' | 'icon' | 'color'> {
  /** Stands at the right end. */
  sideText?: string;
  /** Presses do nothing until it is done. */
  isBusy?: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/** A thing to do with the member or their comment. */
export function ActionRow({
  text,
  icon,
  color,
  sideText,
  isBusy = false,
  disabled = false,
  onPress,
  testID,
}: ActionRowProps) {
  // The second of two quick taps would report the comment again, or withdraw the invite.
  const press = useOneAtATime(onPress);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ busy: isBusy }}
      testID={testID}
      disabled={disabled}
      onPress={press}
      style={tw.style('flex-row items-center h-12 px-4', isBusy && 'opacity-50')}
    >
      <Icon iconUrl={icon} accessible={false} tintColor={tw.color(color)} rightMargin="4" />
      <Text numberOfLines={1} style={tw.style(`body2 flex-1 text-${color}`)}>
        {text}
      </Text>
      {sideText && <Text style={tw.style(`subHeadBold text-${color}`)}>{sideText}</Text>}
    </TouchableOpacity>
  );
}
