/*
 * Shows one number of the countdown over a pink blur that grows and fades with it. Two effects
 * share the work: the sound lasts as long as the component is mounted, while the animation starts
 * over with each new `time`. The parent therefore has to keep it mounted from one second to the
 * next, or the sound would begin again.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { useShowing } from '../showing';
import { animateHelper } from './boardMotion';

/** Each of the last seconds pops up and fades, with a sound of their own for all of them. */
export function AnimatedTimerText({ time }: { time: number }) {
  const { sounds } = useShowing();
  useEffect(() => {
    sounds.playFromStart('LAST_FIVE_SECONDS');
    return () => sounds.stop('LAST_FIVE_SECONDS');
  }, [sounds]);

  const scale = useAnimatedValue(0);
  const opacity = useAnimatedValue(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new number starts over
  useEffect(() => {
    // The last run left the number grown and faded, so both values go back before the next one
    // starts.
    scale.setValue(0);
    opacity.setValue(1);
    const pop = Animated.sequence([
      animateHelper(scale, 1, 250),
      animateHelper(opacity, 0, 250, 500),
    ]);
    pop.start();
    return () => pop.stop();
  }, [time, scale, opacity]);

  const transform = [{ scale }];
  return (
    <>
      <Animated.View
        style={[
          tw.style('absolute w-[72%] h-[88%]'),
          { opacity: Animated.multiply(opacity, 0.8), transform },
        ]}
      >
        <StyledImage url={ImageUrls.TIMER_PINK_BLUR} resizeMode="contain" style="w-full h-full" />
      </Animated.View>
      <Animated.Text style={[tw.style('absolute title text-white'), { opacity, transform }]}>
        {time}
      </Animated.Text>
    </>
  );
}
