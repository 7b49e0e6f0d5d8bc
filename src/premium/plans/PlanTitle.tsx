/*
 * Draws a title for each entry of PLANS in one box and leaves it to the opacities in `shares`
 * which one is seen. All stay mounted, so a change of plan fades one into the other; Zubi Plus's
 * is laid over the box and adds nothing to its height.
 */
import { Animated, type ViewStyle } from 'react-native';
import { tw } from '../../ui/tw';
import { PLANS, PlanType } from '../constants';
import { usePremiumPage } from '../usePremiumPage';

interface PlanTitleProps {
  /** How much there is to be seen of each plan, up to 1. */
  shares: Record<PlanType, Animated.WithAnimatedValue<number>>;
  corners: Animated.WithAnimatedValue<ViewStyle>;
  /** Of the chosen plan. */
  isRecurring?: boolean;
}

/** Heads the list of plans. */
export function PlanTitle({ shares, corners, isRecurring }: PlanTitleProps) {
  // Hides the other title from screen readers at once, while the fade still runs.
  const { planType } = usePremiumPage();
  return (
    <Animated.View style={[tw.style('bg-black px-4 py-4'), corners]}>
      {PLANS.map(({ text, type }) => (
        <Animated.Text
          key={type}
          aria-hidden={type !== planType}
          style={[
            tw.style(
              'body1 text-white text-center',
              type === PlanType.PLUS && 'absolute inset-x-4 top-4',
            ),
            { opacity: shares[type] },
          ]}
        >
          Choose your {text} {isRecurring ? 'subscription' : 'plan'}
        </Animated.Text>
      ))}
    </Animated.View>
  );
}
