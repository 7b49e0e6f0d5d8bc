/*
 * Puts an icon and a single line of text side by side in a rounded box that grows no wider than
 * its parent; a longer text shrinks and is cut off instead of wrapping.
 */
import { Text, View } from 'react-native';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { type StyleInput, tw } from './tw';

interface SocialProofChipProps {
  text: string;
  style?: StyleInput;
}

/** A short line that tells how many others chose the same. */
export const SocialProofChip = ({ text, style }: SocialProofChipProps) => (
  <View style={tw.style('flex-row items-center max-w-full px-1 py-0.5 rounded bg-white/20', style)}>
    <Icon iconUrl={ImageUrls.USER_GROUP} iconSize="3" rightMargin="1" />
    <Text numberOfLines={1} style={tw.style('overlineSemiBold shrink')}>
      {text}
    </Text>
  </View>
);
