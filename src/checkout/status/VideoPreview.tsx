/*
 * Draws a pressable card with a poster and a play sign on the left and up to two texts on the
 * right. It holds no state: the caller decides what a press does.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import type { Color } from '../../ui/theme';
import { type StyleInput, tw } from '../../ui/tw';

interface VideoPreviewProps {
  /**
   * Becomes part of a class name, so "surface" gives `bg-surface`.
   */
  bgColor: Color;
  onPress: () => void;
  poster?: string;
  /**
   * An empty heading is left out like a missing one. The `!!` matters, as React Native throws on a
   * bare string outside a `Text`.
   */
  heading?: string;
  subHeading: string;
  /**
   * Given after the base classes, as with the `text-left` that `PaymentOnboarding` sets against
   * `text-center`.
   */
  headingStyle?: StyleInput;
  subHeadingStyle?: StyleInput;
}

/** A small card that offers a video. */
export const VideoPreview = ({
  bgColor,
  onPress,
  poster,
  heading,
  subHeading,
  headingStyle,
  subHeadingStyle,
}: VideoPreviewProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    onPress={onPress}
    style={tw.style(`flex-row w-50 rounded-lg overflow-hidden bg-${bgColor}`)}
  >
    <StyledImage url={poster} style="w-16 h-18" />
    <StyledImage url={ImageUrls.PLAY} style="absolute left-5 top-6 w-6 h-6" />
    <View style={tw.style('flex-1 justify-center')}>
      {!!heading && (
        <Text
          numberOfLines={1}
          style={tw.style('caption text-primary text-center bg-secondary', headingStyle)}
        >
          {heading}
        </Text>
      )}
      <Text numberOfLines={2} style={tw.style('caption text-primary px-2', subHeadingStyle)}>
        {subHeading}
      </Text>
    </View>
  </TouchableOpacity>
);
