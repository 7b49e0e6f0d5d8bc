import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { isAndroid } from '../../../app/constants';
import { useVgData } from '../../../app/hooks/useVgData';
import { ToolTipV2 } from '../../../ui/tooltips/ToolTipV2';
import { type StyleInput, tw } from '../../../ui/tw';
import { useGreedyGameStore } from '../showing';
import { currentStep } from '../state';
import type { OnboardingStep } from '../types';
import { SkipDemo } from './SkipDemo';

/** An iPhone shows no second modal before the first one has left. */
const BETWEEN_MODALS = 100;

interface StepOnboardingToolTipProps
  extends Pick<ComponentProps<typeof ToolTipV2>, 'position' | 'xCorrection' | 'onPress'> {
  /** Whether the demo explains the target now. */
  isVisible: boolean;
  /** Of the frame around the target. */
  style?: StyleInput;
  children: ReactNode;
}

/** Explains a chip, a food or the timer when the demo has come to it. */
export function StepOnboardingToolTip({ style, children, ...props }: StepOnboardingToolTipProps) {
  // For the whole demo, so that the target isn't built anew when its step begins or ends.
  const isDemo = useGreedyGameStore(({ gameState }) => gameState?.isStepWiseOnboardingEnabled);
  if (!isDemo) return <View style={tw.style(style)}>{children}</View>;
  return (
    <DemoToolTip style={style} {...props}>
      {children}
    </DemoToolTip>
  );
}

function DemoToolTip({ isVisible, style, ...props }: StepOnboardingToolTipProps) {
  const step = useGreedyGameStore(({ gameState }) => currentStep(gameState));
  const { isLiveStreamVg } = useVgData();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    const opening = setTimeout(() => setIsOpen(true), BETWEEN_MODALS);
    return () => {
      clearTimeout(opening);
      setIsOpen(false);
    };
  }, [isVisible]);

  return (
    <ToolTipV2
      {...props}
      isVisible={isVisible && isOpen}
      text={textOf(step) || 'click to move next step'}
      textStyle="body2Bold text-textPurple"
      wrapperVewStyle={style}
      statusBarAdjustment={isAndroid && isLiveStreamVg}
      extraChildren={<SkipDemo />}
    />
  );
}

const textOf = (step?: OnboardingStep) => (step && 'text' in step ? step.text : undefined);
