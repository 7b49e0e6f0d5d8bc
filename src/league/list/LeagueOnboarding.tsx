/*
 * Shows the onboarding slides for one side and reports entering, moving on and leaving to
 * analytics. The store holds both the texts and the flag that says whether to show them; closing
 * clears the way through hideOnboarding.
 */
import { useEffect, useEffectEvent } from 'react';
import { Onboarding } from '../../ui/Onboarding';
import { LIST_PAGE } from '../constants';
import type { Side } from '../sides';
import { useLeagueStore } from '../store';
import { useLeagueEvent } from '../useLeagueEvent';

/** Tells newcomers what the league is about, where there is something to tell their side. */
export function LeagueOnboarding({ side }: { side: Side }) {
  const texts = useLeagueStore((state) => state.config.onboardingConfig);
  const showOnboarding = useLeagueStore((state) => state.showOnboarding);
  const hideOnboarding = useLeagueStore((state) => state.hideOnboarding);
  const trackLeague = useLeagueEvent(LIST_PAGE);

  // A side without texts gives an empty list, which keeps the onboarding hidden even while the
  // flag is set.
  const slides = texts?.[side] ?? [];
  const isVisible = showOnboarding && slides.length > 0;
  // As an effect event it stays out of the dependencies, so entering is tracked when isVisible
  // turns true and not on every render.
  const onShown = useEffectEvent(() => trackLeague('Enter Onboarding'));
  useEffect(() => {
    if (isVisible) onShown();
  }, [isVisible]);

  if (!texts) return null;
  return (
    <Onboarding
      isVisible={isVisible}
      data={slides}
      prevButtonText={texts.prevCtaText ?? 'Back'}
      nextButtonText={texts.nextCtaText ?? 'Continue'}
      startButtonText={texts.startCtaText ?? 'Start Now'}
      onNextSlide={() => trackLeague('Onboarding Next')}
      onClose={() => {
        hideOnboarding();
        trackLeague('Exit Onboarding');
      }}
    />
  );
}
