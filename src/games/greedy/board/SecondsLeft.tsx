import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { onReturnToApp } from '../../../app/host/onReturnToApp';
import { useIsCopy } from '../../../ui/tooltips/ToolTipV2';
import { tw } from '../../../ui/tw';
import { timeUntil } from '../../serverClock';
import { useGreedyGameStore, useShowing } from '../showing';
import { currentStep } from '../state';
import { AnimatedTimerText } from './AnimatedTimerText';

const SECOND = 1000;
const LAST_SECONDS = 5;
/** Where the demo explains the timer. */
const DEMO_SECONDS = 3;

/** Counts down while players can bid. */
export function SecondsLeft() {
  const end = useGreedyGameStore(({ gameState }) =>
    gameState?.phaseStatus === 'BIDDING_PHASE' ? gameState.phases.biddingPhaseEndTimestamp : 0,
  );
  const offset = useGreedyGameStore(({ gameState }) => gameState?.serverTimeOffset ?? 0);
  const isDemo = useGreedyGameStore(({ gameState }) =>
    Boolean(gameState?.isStepWiseOnboardingEnabled),
  );
  const timerStep = useGreedyGameStore(({ gameState }) =>
    currentStep(gameState)?.type === 'TIMER' ? gameState?.stepNo : undefined,
  );
  if (!end) return <Seconds value={0} />;
  // A phone that was locked may find another game in the same phase, or its own clock put right.
  const key = `${end} ${offset} ${timerStep}`;
  if (isDemo) return <DemoCountdown key={key} end={end} offset={offset} isStep={!!timerStep} />;
  return <Countdown key={key} end={end} offset={offset} />;
}

interface Bidding {
  /** On the server's clock. */
  end: number;
  offset: number;
}

function Countdown({ end, offset }: Bidding) {
  const left = timeUntil(end, offset);
  // One less at first, or the first number would stand for a moment only.
  const seconds = useSeconds({ end, offset }, Math.floor(left / SECOND) - 1, left % SECOND);
  return seconds > LAST_SECONDS ? (
    <Seconds value={seconds} />
  ) : (
    <AnimatedTimerText time={seconds} />
  );
}

/** The game goes on behind the demo; its step ends when nobody could bid any more. */
function DemoCountdown({ isStep, ...bidding }: Bidding & { isStep: boolean }) {
  const { store } = useShowing();
  const isCopy = useIsCopy();
  const seconds = useSeconds(bidding, isStep ? DEMO_SECONDS : 0, SECOND, () => {
    if (!isCopy) store.getState().incrementOnboardingStep('TIMER');
  });
  return <Seconds value={seconds} />;
}

/**
 * Whole seconds, from `first` on. Each number gives way in the moment in which it would promise more
 * time than there is. All that is given counts from the first drawing on.
 */
function useSeconds(bidding: Bidding, first: number, firstLasts: number, onEnd?: () => void) {
  const [start] = useState({ ...bidding, firstLasts, onEnd });
  const [seconds, setSeconds] = useState(Math.max(0, first));
  useEffect(() => {
    let next = setTimeout(count, start.firstLasts + 1);
    function count() {
      clearTimeout(next);
      const left = timeUntil(start.end, start.offset);
      setSeconds(Math.max(0, Math.floor(left / SECOND)));
      if (left < SECOND) start.onEnd?.();
      else next = setTimeout(count, (left % SECOND) + 1);
    }
    // Timers sleep with the phone, and wake up late.
    const stopListening = onReturnToApp(count);
    return () => {
      clearTimeout(next);
      stopListening();
    };
  }, [start]);
  return seconds;
}

const Seconds = ({ value }: { value: number }) => (
  <Text style={tw.style('absolute title text-white')}>{value}</Text>
);
