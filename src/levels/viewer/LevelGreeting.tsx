/*
 * Celebrates a new level over the page. One condition, shared through `useIsGreeted`, drives both
 * the popup and the shield against taps, so they come and go together. The server's config then
 * picks between the two popups.
 */
import { useAtomValue } from 'jotai';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { LevelUpPopup } from '../popups/LevelUpPopup';
import { LevelUpPopupV2 } from '../popups/LevelUpPopupV2';
import { standingOf } from '../trackLevels';
import type { LevelsLandingData } from '../types';
import { showLevelUpPopupAtom } from '../values';

/** Whether a new level is being celebrated over the page: once per opening, if the server says so. */
export function useIsGreeted({ landingPageConfigs, rewards }: LevelsLandingData): boolean {
  const mayGreet = useAtomValue(showLevelUpPopupAtom);
  const isDue = !!landingPageConfigs?.levelUpAnimation?.showAnimation;
  // All three must hold: the page may still greet, the server wants the animation, and there is at
  // least one reward to show.
  return mayGreet && isDue && !!rewards?.currentRewards?.length;
}

export function LevelGreeting({ landing }: { landing: LevelsLandingData }) {
  const { profile, landingPageConfigs, rewards, unclaimedRewardsConfig } = landing;
  const isShown = useIsGreeted(landing);
  const greeting = { ...standingOf(profile), currentRewards: rewards?.currentRewards };

  // Must run before the early return, so that the shield is also told when the greeting ends.
  useTapShield(isShown);

  if (!isShown) return null;
  return landingPageConfigs?.levelUpAnimation?.claimRewardEnabled ? (
    <LevelUpPopupV2 {...greeting} unclaimedRewardsConfig={unclaimedRewardsConfig} />
  ) : (
    <LevelUpPopup {...greeting} currentLevelId={profile?.curLevel?.levelId} />
  );
}
