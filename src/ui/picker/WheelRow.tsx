import { memo } from 'react';
import { Animated, type StyleProp, Text, type TextStyle } from 'react-native';
import { tw } from '../tw';

interface WheelRowProps {
  text: string;
  /** Place among the items: the one in the middle has its full colour. */
  index: number;
  scrollOffset: Animated.Value;
  height: number;
  style?: StyleProp<TextStyle>;
  onPress: (index: number) => void;
}

export const WheelRow = memo(function WheelRow({
  text,
  index,
  scrollOffset,
  height,
  style,
  onPress,
}: WheelRowProps) {
  const opacity = scrollOffset.interpolate({
    inputRange: [(index - 1) * height, index * height, (index + 1) * height],
    outputRange: [0.5, 1, 0.5],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[tw.style('justify-center'), { height, opacity }]}>
      {text !== '' && (
        <Text
          numberOfLines={1}
          suppressHighlighting
          onPress={() => onPress(index)}
          style={tw.style('text-center text-black', style)}
        >
          {text}
        </Text>
      )}
    </Animated.View>
  );
});
