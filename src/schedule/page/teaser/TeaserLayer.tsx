/*
 * Fills the cover with the video and leaves when the video ends or the close icon is pressed, both
 * by the same animation. The caller hears of it after that animation has run to its end, and is
 * expected to take the layer away then.
 */
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { translate } from '../../../app/texts';
import { VideoPlayer, VideoStateProps } from '../../../ui/hostViews/VideoPlayer';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';

interface TeaserLayerProps {
  video: string;
  /** Of the cover, in points. */
  height: number;
  /** Called when the layer has left. */
  onClosed: () => void;
}

/** Plays the teaser over the cover, once. */
export function TeaserLayer({ video, height, onClosed }: TeaserLayerProps) {
  // 1 is fully shown and 0 is gone. Opacity, scale and position all follow this one value.
  const presence = useAnimatedValue(1);
  /** Another press starts anew, and leaves the first run unfinished. */
  const close = () =>
    Animated.timing(presence, {
      toValue: 0,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start(({ finished }) => finished && onClosed());

  // With a height of 468 the layer is shifted by 0 at 1, by 234 at 0.5 and by 468 at 0, so it
  // sinks as it shrinks.
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      style={[
        tw.style('absolute inset-0 bg-black'),
        { opacity: presence, transform: [{ translateY }, { scale: presence }] },
      ]}
    >
      <VideoPlayer
        url={video}
        resizeMode="contain"
        videoStateChange={(state) => state === VideoStateProps.complete && close()}
      />
      <Icon
        iconUrl={ImageUrls.CLOSE_CIRCLE}
        onPress={close}
        accessibilityLabel={translate('close')}
        hitSlop={12}
        wrapperStyle={tw.style('absolute bottom-4 right-4')}
      />
    </Animated.View>
  );
}
