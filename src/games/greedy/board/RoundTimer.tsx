/*
 * Draws the middle cell of the board, which dims and shrinks a little while no bids are taken. The
 * phase in the store drives one animated value, and opacity and scale both follow from it. The
 * number itself comes from `SecondsLeft`, which reads the store on its own.
 */
import { useEffect } from 'react';
import { Animated, Text, useAnimatedValue } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { StepOnboardingToolTip } from '../demo/StepOnboardingToolTip';
import { useGreedyDocument } from '../document';
import { useGreedyGameStore } from '../showing';
import { currentStep } from '../state';
import { animateHelper } from './boardMotion';
import { SecondsLeft } from './SecondsLeft';

const DIMMED = 0.4;

/** The cell in the middle: how long the players can still bid. */
export function RoundTimer() {
  const isBidding = useGreedyGameStore(
    ({ gameState }) => gameState?.phaseStatus === 'BIDDING_PHASE',
  );
  // The bubble gets no press handler here, because the countdown inside ends this step by itself.
  const isExplained = useGreedyGameStore(
    ({ gameState }) => currentStep(gameState)?.type === 'TIMER',
  );
  // Starts at full strength, so a board opened between two biddings fades down to `DIMMED` first.
  const presence = useAnimatedValue(1);
  useEffect(() => {
    animateHelper(presence, isBidding ? 1 : DIMMED, 400).start();
  }, [presence, isBidding]);

  // The input begins at `DIMMED`, the lowest value at rest: 0.4 gives 1.15, 0.7 gives 1.175 and 1
  // gives 1.2.
  const scale = presence.interpolate({ inputRange: [DIMMED, 1], outputRange: [1.15, 1.2] });
  return (
    <StepOnboardingToolTip isVisible={isExplained} style="flex-1 m-1">
      <Animated.View
        style={[
          tw.style('w-full center-v', { aspectRatio: 0.95918 }),
          { opacity: presence, transform: [{ scale }] },
        ]}
      >
        <Clock isBidding={isBidding} />
      </Animated.View>
    </StepOnboardingToolTip>
  );
}

function Clock({ isBidding }: { isBidding: boolean }) {
  const { timerCenterImage } = useGreedyDocument().document;
  return (
    <>
      <StyledImage
        url={timerCenterImage ?? ImageUrls.GREEDY_TIMER}
        resizeMode="contain"
        style="w-[72%] h-[88%]"
      />
      <SecondsLeft />
      <Text style={tw.style('absolute bottom-[3%] overlineBold text-white')}>
        {isBidding ? 'Select food' : 'Calculating'}
      </Text>
    </>
  );
}
