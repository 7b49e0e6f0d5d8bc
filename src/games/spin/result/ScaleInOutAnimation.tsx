/*
 * Fades and scales a picture in over the wheel while a sound plays. One animated value from 0 to 1
 * drives both the opacity and the scale, so they cannot drift apart. A win fades out again and
 * then reports back; the other two kinds stay and offer a button to leave.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue, View } from 'react-native';
import { useLatest } from '../../../app/hooks/useLatest';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { GameSounds } from '../../sounds/gameSounds';
import { GenericSpinBtn } from '../GenericSpinBtn';

interface ScaleInOutAnimationProps {
  /** A win gives way to the prize; the others stay until the player leaves. */
  animationType: 'WIN' | 'LOSE' | 'TIME_EXPIRED';
  image?: string;
  sounds: GameSounds;
  onWinAnimationComplete: () => void;
}

/** Covers the wheel to tell how it went. */
export function ScaleInOutAnimation({
  animationType,
  image,
  sounds,
  onWinAnimationComplete,
}: ScaleInOutAnimationProps) {
  const presence = useAnimatedValue(0);
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  // Read only when the animation ends and kept out of the effect's dependencies, so a new callback
  // from the parent does not start the sound and the fade again.
  const latestOnComplete = useLatest(onWinAnimationComplete);
  const isWin = animationType === 'WIN';

  useEffect(() => {
    sounds.playFromStart(isWin ? 'WEXO_WIN_SOUND' : 'WEXO_LOOSE_SOUND');
    const fade = (toValue: number, delay = 0) =>
      Animated.timing(presence, { toValue, duration: 250, delay, useNativeDriver: true });
    // A win takes 250 ms to appear, waits 2000 ms and takes 250 ms to go, about 2.5 seconds in
    // all.
    const showing = isWin ? Animated.sequence([fade(1), fade(0, 2000)]) : fade(1);
    // stop() ends the animation with finished false, so an unmount halfway does not report a win
    // as celebrated.
    showing.start(({ finished }) => finished && isWin && latestOnComplete.current());
    return () => showing.stop();
  }, [isWin, sounds, presence]);

  return (
    <Animated.View style={[tw.style('absolute inset-0 bg-black/70'), { opacity: presence }]}>
      <Animated.View
        style={[tw.style('absolute w-full h-72 top-1/4'), { transform: [{ scale: presence }] }]}
      >
        <StyledImage url={image} resizeMode="contain" style="w-full h-full" />
      </Animated.View>
      {!isWin && (
        <View style={tw.style('flex-1 justify-end items-center')}>
          <GenericSpinBtn onPress={closeOrBack} isOverOther />
        </View>
      )}
    </Animated.View>
  );
}
