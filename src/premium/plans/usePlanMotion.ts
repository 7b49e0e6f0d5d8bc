import { useMemo } from 'react';
import { Animated } from 'react-native';
import { useScrollFade } from '../../ui/hooks/useScrollFade';
import type { PlanType } from '../constants';
import { usePlusShare } from './usePlusShare';

/** From the top of the page to the benefits. Scrolled so far, the header is black. In points. */
const DISTANCE: Record<PlanType, number> = { BLUE: 104, PLUS: 134 };

/** Also of their empty place with Zubi Plus. In points. */
export const BENEFITS_HEIGHT = 186;

/** All that moves on the page of the plans, with the finger and from one plan to the other. */
export function usePlanMotion(planType: PlanType) {
  const distance = DISTANCE[planType];
  const plusShare = usePlusShare(planType);
  const { scrollY, onScroll, opacity: darkness } = useScrollFade({ from: 0, to: distance });

  const looks = useMemo(() => {
    const follow = (inputRange: number[], outputRange: number[]) =>
      scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    const shares = { BLUE: Animated.subtract(1, plusShare), PLUS: plusShare };
    return {
      /** How much there is to be seen of each plan, up to 1. */
      shares,
      /** Of all that scrolls. The plans glide to their new height instead of jumping there. */
      content: {
        transform: [
          {
            translateY: plusShare.interpolate({
              inputRange: [0, 1],
              outputRange: [DISTANCE.BLUE - distance, DISTANCE.PLUS - distance],
            }),
          },
        ],
      },
      /** It goes down while all else goes up. */
      heading: {
        opacity: shares.BLUE,
        transform: [{ translateY: follow([0, distance], [0, 1.4 * distance]) }],
      },
      benefits: {
        opacity: Animated.multiply(shares.BLUE, follow([0, 20, 52], [1, 0.9, 0])),
        // What can't be seen any more can't be pressed.
        transform: [{ translateX: follow([52, 53], [0, 10_000]) }],
      },
      corners: {
        borderTopLeftRadius: follow([0, distance], [16, 0]),
        borderTopRightRadius: follow([0, distance], [16, 0]),
      },
      /**
       * Over the backdrop. Full where Zubi Blue's title meets the header: whoever turns to Zubi Plus
       * there would see a strip of colour between the two.
       */
      shade: follow([distance, DISTANCE.BLUE + BENEFITS_HEIGHT], [0, 1]),
    };
  }, [plusShare, scrollY, distance]);

  return { distance, onScroll, darkness, ...looks };
}
