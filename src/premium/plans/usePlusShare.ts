import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { PlanType } from '../constants';

/** From 0 with Zubi Blue to 1 with Zubi Plus. Follows the plans shown, whoever has changed them. */
export function usePlusShare(planType: PlanType, duration = 400): Animated.Value {
  const toValue = planType === PlanType.PLUS ? 1 : 0;
  const share = useAnimatedValue(toValue);
  useEffect(() => {
    Animated.timing(share, { toValue, duration, useNativeDriver: true }).start();
  }, [share, toValue, duration]);
  return share;
}
