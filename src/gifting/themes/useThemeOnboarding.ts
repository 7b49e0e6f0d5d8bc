import { useEffect, useState } from 'react';
import { useVgStore } from '../data/store';
import {
  isOnboardingDue,
  readOnboardingCount,
  storeOnboardingCount,
  TOTAL_ONBOARDING_FLOW,
} from './onboardingCount';

/** Whether to explain what the row of themes is for. */
export function useThemeOnboarding() {
  const isThemedGiftsEnabled = useVgStore((state) => state.isThemedGiftsEnabled);
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    readOnboardingCount().then((count) => setIsDue(isOnboardingDue(count)));
  }, []);

  return {
    isShown: isDue && isThemedGiftsEnabled,
    /** Whoever has chosen a theme needs no more hints, here or in the grid. */
    end() {
      setIsDue(false);
      storeOnboardingCount(TOTAL_ONBOARDING_FLOW);
    },
  };
}
