/*
 * Shows the teaser's thumbnail and caption on a small card that opens the teaser when pressed. The
 * card can be mounted before it should be seen: it then stays invisible until showComponent is
 * set, and grows and fades in within 200 ms. Touches beside the card go through to what lies under
 * the row.
 */
import { useEffect } from 'react';
import { Animated, Easing, Text, TouchableOpacity, useAnimatedValue, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { Teaser } from '../../types';

interface TeaserVideoProps {
  teaser: Teaser;
  openNativeTeaserVideo: () => void;
  /**
   * Adds the "Under review" label in the corner and cuts the caption to two lines instead of
   * three.
   */
  underReview?: boolean;
  /** Waits out of sight until this is set. */
  showComponent?: boolean;
}

/** The teaser as a small card over the lower edge of the cover. */
export function TeaserVideo({
  teaser,
  openNativeTeaserVideo,
  underReview = false,
  showComponent = true,
}: TeaserVideoProps) {
  // The start value counts at the first render only. A card shown from the beginning starts at 1,
  // so its animation runs from 1 to 1 and nothing moves.
  const presence = useAnimatedValue(showComponent ? 1 : 0);
  useEffect(() => {
    // Just keeps the card waiting. If the flag is taken back later, a card that is already visible
    // stays so.
    if (!showComponent) return;
    Animated.timing(presence, {
      toValue: 1,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [showComponent, presence]);

  return (
    // The video that covers the page at first has its close icon below this row.
    <View pointerEvents="box-none" style={tw.style('center-h mx-4 -mt-20 opacity-81')}>
      <Animated.View
        style={[
          tw.style('w-[200px] rounded-lg overflow-hidden bg-black'),
          { opacity: presence, transform: [{ scale: presence }] },
        ]}
      >
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={openNativeTeaserVideo}
          style={tw.style('flex-row')}
        >
          <View style={tw.style('center-h')}>
            <StyledImage url={teaser.thumb} style="w-16 h-18" />
            <Icon iconUrl={ImageUrls.PLAY} style="absolute" />
          </View>
          <View style={tw.style('flex-1 justify-center p-2')}>
            <Text numberOfLines={underReview ? 2 : 3} style={tw.style('caption')}>
              {teaser.caption}
            </Text>
          </View>
          {underReview && (
            <Text
              style={tw.style(
                'overlineSemiBold text-white absolute top-0 right-0 rounded-bl-lg bg-secondary px-1',
              )}
            >
              Under review
            </Text>
          )}
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
}
