/*
 * Shows the welcome pages that come with the family's page data and tracks when they start and
 * end. Visibility is held by useFamily; this component reads it and asks for it to be hidden.
 */
import { useEffect } from 'react';
import { useBackCloses } from '../../app/router/useBackCloses';
import { Onboarding } from '../../ui/Onboarding';
import { FamilyEventActions } from '../constants';
import { useFamily } from '../useFamily';
import { useFamilyEvents } from '../useFamilyEvents';

/** Tells newcomers what a family is. */
export function FamilyOnBoarding() {
  const { familyPageData, isOnBoardingVisible, hideOnBoarding } = useFamily();
  const fire = useFamilyEvents();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time that it shows
  useEffect(() => {
    if (isOnBoardingVisible) fire(FamilyEventActions.START_ONBOARDING);
  }, [isOnBoardingVisible]);

  const pages = familyPageData?.onboardingMeta?.pages;
  // The close button and the back button both end here, so either one tracks the exit before
  // hiding.
  function close() {
    fire(FamilyEventActions.EXIT_ONBOARDING);
    hideOnBoarding();
  }
  // Takes the back button only while there is something to close. Without pages nothing is drawn,
  // and the press is left to the page.
  useBackCloses(isOnBoardingVisible && !!pages?.length, close);

  if (!pages?.length) return null;
  return (
    <Onboarding
      useView
      isVisible={isOnBoardingVisible}
      heading="Welcome to Zubi Family"
      data={pages.map(({ img, text }) => ({ url: img, text }))}
      prevButtonText="Previous"
      nextButtonText="Next"
      startButtonText="Start Now"
      onClose={close}
    />
  );
}
