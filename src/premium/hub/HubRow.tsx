/*
 * Draws one row of the premium menu: an icon, a text with an optional description, and an arrow.
 * Where it leads is decided by the parent's onPress.
 */
import { Pressable, Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { HubItem } from '../types';

interface HubRowProps {
  item: HubItem;
  onPress: () => void;
}

/**
 * The !! turns an empty description into false, since React Native doesn't allow a bare string
 * inside a View.
 */
export const HubRow = ({ item: { icon, text, description }, onPress }: HubRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={tw.style('flex-row items-center gap-3 px-4 py-3 min-h-14')}
  >
    <Icon iconUrl={icon} iconSize="6" />
    <View style={tw.style('flex-1')}>
      <Text style={tw.style('body2Bold text-white')}>{text}</Text>
      {!!description && <Text style={tw.style('subHead text-disabled')}>{description}</Text>}
    </View>
    <Icon iconUrl={ImageUrls.WHITE_CHEVRON_RIGHT} iconSize="4" />
  </Pressable>
);
