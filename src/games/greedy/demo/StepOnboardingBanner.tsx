/*
 * Draws the demo's current step as a picture over the whole game when that step is a banner, and
 * nothing otherwise. A tap on the picture moves the store to the next step, which draws the next
 * banner or removes this one. The last banner can't be tapped on; its start button leaves the demo
 * instead.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { StyledImage } from '../../../ui/StyledImage';
import { type StyleInput, tw } from '../../../ui/tw';
import { useGreedyGameStore, useShowing } from '../showing';
import { currentStep } from '../state';
import type { OnboardingStep } from '../types';
import { SkipDemo } from './SkipDemo';
import { StartGameButton } from './StartGameButton';

/** A picture that explains, in a step of that kind. */
export function StepOnboardingBanner() {
  const { store } = useShowing();
  const step = useGreedyGameStore(({ gameState }) => currentStep(gameState));
  // Of 5 steps, the one with stepNo 5 is the last.
  const isLast = useGreedyGameStore(
    ({ gameState }) => gameState?.stepNo === gameState?.onboardingSteps.length,
  );
  // Outside the banner: a second tap would skip the next one, unseen.
  const goOn = useOneAtATime(() => store.getState().incrementOnboardingStep('BANNER'));
  if (step?.type !== 'BANNER') return null;
  return (
    <Banner key={store.getState().gameState?.stepNo} step={step} isLast={isLast} goOn={goOn} />
  );
}

type BannerStep = OnboardingStep & { type: 'BANNER' };

interface BannerProps {
  step: BannerStep;
  isLast: boolean;
  goOn: () => void;
}

function Banner({ step, isLast, goOn }: BannerProps) {
  const { sounds } = useShowing();
  const opacity = useAnimatedValue(0);
  // The banner is keyed by stepNo, so two banners in a row are separate mounts: each fades in from
  // 0, and the last one plays its sound as it appears.
  useEffect(() => {
    if (isLast) sounds.playFromStart('RESULT_SCREEN');
    Animated.timing(opacity, {
      toValue: 1,
      duration: 400,
      delay: 200,
      useNativeDriver: true,
    }).start();
  }, [isLast, sounds, opacity]);

  return (
    <Animated.View style={[tw.style('absolute inset-0 center-v bg-[#0009]'), { opacity }]}>
      <StyledImage
        accessibilityLabel={isLast ? undefined : 'Next'}
        url={step.imageUrl}
        resizeMode="contain"
        style={tw.style('max-w-full max-h-full', sizeOf(step))}
        onPress={isLast ? undefined : goOn}
      />
      {isLast ? <StartGameButton /> : <SkipDemo />}
    </Animated.View>
  );
}

/**
 * Plain numbers become pixels and other values stay as written: '120' gives [120px], '50%' gives
 * [50%].
 */
const length = (value: string | number) => (Number(value) ? `[${value}px]` : `[${value}]`);

/** What the editors leave out is all the room there is, or follows from the rest. */
function sizeOf({ height, width, aspectRatio }: BannerStep): StyleInput {
  // With aspectRatio and height the width is left out, to follow from them. With aspectRatio alone
  // it is w-full, and the height follows. With none of the three the picture gets w-full and
  // h-full.
  return [
    aspectRatio ? `aspect-${aspectRatio}` : '',
    width ? `w-${length(width)}` : !(aspectRatio && height) && 'w-full',
    height ? `h-${length(height)}` : !aspectRatio && 'h-full',
  ];
}
