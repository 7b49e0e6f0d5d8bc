import { Pressable, Text } from 'react-native';
import { Icon } from '../../ui/Icon';
import { tw } from '../../ui/tw';

const HIT_SLOP = { top: 15, bottom: 15, left: 15, right: 15 };

interface IconTextProps {
  iconUrl: string;
  text: string;
  onPress?: () => void;
}

/** A small sign with a word. It can be pressed where it leads somewhere. */
export const IconText = ({ iconUrl, text, onPress }: IconTextProps) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    hitSlop={HIT_SLOP}
    style={tw.style('flex-row items-center')}
  >
    <Icon iconUrl={iconUrl} iconSize="3" rightMargin="1" />
    <Text style={tw.style('caption text-white')}>{text}</Text>
  </Pressable>
);
