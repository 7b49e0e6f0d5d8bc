import { Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { tw } from '../../../ui/tw';

/** A tab that hangs from the upper edge of a pack. */
export const TagSVG = ({ text }: { text: string }) => (
  <View pointerEvents="none" style={tw.style('absolute top-0 self-center w-20 h-5 center-h')}>
    <Svg width={80} height={20} style={tw.style('absolute')}>
      <Path d="M0 0H80L74 15Q72 20 66.6 20H13.4Q8 20 6 15Z" fill="#A51469" />
    </Svg>
    <Text numberOfLines={1} style={tw.style('subHeadSemiBold text-white max-w-17')}>
      {text}
    </Text>
  </View>
);
