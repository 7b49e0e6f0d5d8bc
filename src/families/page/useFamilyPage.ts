/*
 * Loads the page data together with the stored onboarding flag, and shapes them into the value
 * that the family context hands down.
 */
import { useCallback, useState } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { getDataAsyncStorage, setDataAsyncStorage } from '../../app/storage/deviceStorage';
import { ZubiFamilyService } from '../service';
import type { Family } from '../useFamily';

const ONBOARDING_SHOWN = 'family_onboarding_shown';

async function loadFamily(familyId: string) {
  // Both arrive as one result, so the onboarding can't appear before its flag is known. If either
  // fails, the whole load fails.
  const [familyPageData, wasOnboarded] = await Promise.all([
    ZubiFamilyService.fetchFamilyPage(familyId),
    getDataAsyncStorage<boolean>(ONBOARDING_SHOWN),
  ]);
  return { familyPageData, wasOnboarded: Boolean(wasOnboarded) };
}

/** Loads one family, and whether this phone's user has yet to hear what families are. */
export function useFamilyPage(familyId: string) {
  const { data, loading, error, reload } = useFetchData(loadFamily, {
    fetchParams: familyId,
    enabled: familyId !== '',
  });
  const [isClosed, setIsClosed] = useState(false);
  const hideOnBoarding = useCallback(() => {
    // The loaded flag stays as it was read, so this state hides the onboarding now, and the stored
    // one keeps it away on later loads.
    setIsClosed(true);
    setDataAsyncStorage(true, ONBOARDING_SHOWN);
  }, []);

  const family: Family = {
    familyId,
    familyPageData: data?.familyPageData,
    isOnBoardingVisible: !!data && !data.wasOnboarded && !isClosed,
    hideOnBoarding,
  };
  return { family, loading, error, reload };
}
