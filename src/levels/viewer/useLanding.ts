/*
 * Loads the landing data, then reads from the device how often the onboarding was shown, and from
 * both decides between onboarding and greeting. Until that decision is made the hook reports
 * loading, so no page flashes up too early.
 */
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { Toast } from '../../app/host/Toast';
import { LivestreamService } from '../../app/LivestreamService';
import { standingOf, trackLevels } from '../trackLevels';
import type { LevelsLandingData } from '../types';
import { showLevelUpPopupAtom } from '../values';
import {
  isOnboardingDue,
  type OnboardingCount,
  readOnboardingCount,
  storeOnboardingCount,
} from './onboardingCount';

/** Where the viewer stands, and whether an onboarding comes first. */
export function useLanding() {
  const isOpen = useIsOpen();
  const { data, loading, reload } = useFetchData(
    LivestreamService.getUserLevelsAndBadges<{ data?: LevelsLandingData }>,
    {
      transformData: (answer) => answer.data ?? null,
      onFailureCall() {
        // The request may fail after the screen was left, and then nobody is told.
        if (isOpen.current) Toast.show('Error while fetching levels.', Toast.SHORT);
      },
    },
  );

  /** Nobody knows before the device has told how many there were. */
  const [isOnboarding, setIsOnboarding] = useState<boolean>();
  // Setting this flag lets the greeting open; it happens only where no onboarding is due.
  const greet = useSetAtom(showLevelUpPopupAtom);

  // An effect event sees the latest data without making the effect depend on it.
  const begin = useEffectEvent((count: OnboardingCount) => {
    const { levelsAndBadgesOnboarding, landingPageConfigs, rewards, profile } = data ?? {};
    const isDue = isOnboardingDue(count, levelsAndBadgesOnboarding?.maxCount);
    setIsOnboarding(isDue);
    if (!isDue) {
      greet(true);
      return;
    }
    // The greeting at a new level gives way.
    if (landingPageConfigs?.levelUpAnimation?.showAnimation && rewards?.currentRewards?.length) {
      trackLevels({ onboardingEnabled: false, onboardingType: 'level_up' }, standingOf(profile));
    }
    // Counted as it begins, not when it is closed. With a limit of 2, the openings store 1 and 2,
    // and the third is greeted instead.
    storeOnboardingCount((count ?? 0) + 1);
  });

  // Null without data, 0 if the server names no limit. Being a plain number, it stays equal across
  // answers with the same limit.
  const maxCount = data && (data.levelsAndBadgesOnboarding?.maxCount ?? 0);
  // Not with each answer: a reload leads nobody back to the onboarding, and greets nobody twice.
  useEffect(() => {
    if (maxCount === null) return;
    let isWanted = true;
    readOnboardingCount().then((count) => {
      if (isWanted) begin(count);
    });
    return () => {
      // A read that ends after this must neither open the onboarding nor count it.
      isWanted = false;
      setIsOnboarding(undefined);
    };
  }, [maxCount]);

  // Without data nothing is decided either, but that must not count as loading, or a failed
  // request would never reach the error page.
  const isLoading = loading || (data !== null && isOnboarding === undefined);
  return {
    isLoading,
    landing: isLoading ? null : data,
    isOnboarding,
    closeOnboarding: () => setIsOnboarding(false),
    reload,
  };
}
