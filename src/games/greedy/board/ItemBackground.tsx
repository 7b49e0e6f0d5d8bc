/*
 * Stacks two pictures behind a food and cross-fades them with one animated value. The value starts
 * at 0, so a food that already has a bid when it is first drawn still fades in.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { animateHelper } from './boardMotion';

/** Fades into another one while the food has a bid. */
export function ItemBackground({ hasBid }: { hasBid: boolean }) {
  const presence = useAnimatedValue(0);
  useEffect(() => {
    animateHelper(presence, hasBid ? 1 : 0, 100).start();
  }, [presence, hasBid]);

  // The opposite of `presence`: at 0.3 the plain picture has opacity 0.7, so one appears as the
  // other goes.
  const plain = presence.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <>
      <Background url={ImageUrls.GREEDY_ITEM_BG} opacity={plain} />
      <Background url={ImageUrls.GREEDY_ITEM_SELECTED_BG} opacity={presence} />
    </>
  );
}

type Opacity = Animated.Value | Animated.AnimatedInterpolation<number>;

const Background = ({ url, opacity }: { url: string; opacity: Opacity }) => (
  <Animated.View style={[tw.style('absolute inset-0'), { opacity }]}>
    <StyledImage url={url} resizeMode="stretch" style="w-full h-full" />
  </Animated.View>
);
