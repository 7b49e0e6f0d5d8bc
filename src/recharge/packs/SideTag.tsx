import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';

/** The tag's text along the left edge of a pack, read from below. */
export const SideTag = ({ text, length }: { text: string; length: number }) => (
  <View pointerEvents="none" style={tw.style('absolute left-0 top-0 bottom-0 w-5 center-h')}>
    <View style={tw.style('shrink-0', { width: length, transform: [{ rotate: '-90deg' }] })}>
      <Text numberOfLines={1} style={tw.style('captionBold text-white text-center')}>
        {text}
      </Text>
    </View>
  </View>
);
