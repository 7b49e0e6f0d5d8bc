/*
 * Draws one row of a wheel and fades it by its distance from the middle, driven by the shared
 * scroll offset, so that scrolling needs no new render.
 */
import { memo } from 'react';
import { Animated, type StyleProp, Text, type TextStyle } from 'react-native';
import { tw } from '../tw';

interface WheelRowProps {
  text: string;
  /** Place among the items. */
  index: number;
  /** By place in view, from the top. */
  opacities: readonly number[];
  scrollOffset: Animated.Value;
  height: number;
  style?: StyleProp<TextStyle>;
  onPress: (index: number) => void;
}

export const WheelRow = memo(function WheelRow({
  text,
  index,
  opacities,
  scrollOffset,
  height,
  style,
  onPress,
}: WheelRowProps) {
  // The further the list is scrolled, the higher the row stands.
  const firstStep = index - (opacities.length - 1) / 2;
  // With opacities 0.5, 1, 0.5 and height 40, row 2 maps offsets 40, 80, 120: it stands at the
  // bottom, in the middle, then on top. The smallest offset therefore belongs to the last opacity,
  // hence the reversal.
  const opacity = scrollOffset.interpolate({
    inputRange: opacities.map((_, step) => (firstStep + step) * height),
    outputRange: [...opacities].reverse(),
    extrapolate: 'clamp',
  });
  // An empty slot keeps its height but has no text to press.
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
