import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { useVgStore } from '../store';
import {
  isOnboardingDue,
  type OnboardingCount,
  readOnboardingCount,
  storeOnboardingCount,
} from '../themes/onboardingCount';
import { setFirstThemedGiftIdAtom, showThemeGiftsOnboardingAtom } from '../trayValues';
import type { GiftingSheetCategory } from '../types';
import { currentTab } from './currentTab';
import { hintPlace } from './hintPlace';

/** Points to the first gift that has themes, on the first few openings of the tray. */
export function ThemeOnboarding({ categories }: { categories: GiftingSheetCategory[] | null }) {
  const tab = useAtomValue(currentTab);
  const isThemedGiftsEnabled = useVgStore((state) => state.isThemedGiftsEnabled);
  const [isShown, setIsShown] = useAtom(showThemeGiftsOnboardingAtom);
  const setFirstThemedGiftId = useSetAtom(setFirstThemedGiftIdAtom);
  const [count, setCount] = useState<OnboardingCount>();

  const gifts = categories?.[tab]?.giftList;
  const index = gifts?.findIndex(({ themedSubGifts }) => themedSubGifts?.length) ?? -1;
  const firstThemedGiftId = (isThemedGiftsEnabled && gifts?.[index]?.giftId) || null;

  useEffect(() => {
    readOnboardingCount().then(setCount);
  }, []);
  useEffect(
    () => setFirstThemedGiftId(firstThemedGiftId),
    [setFirstThemedGiftId, firstThemedGiftId],
  );

  // Each page answers for itself; gifts that arrive later don't bring back a hint that was hidden.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (gifts && index < 0) setIsShown(false);
    else if (isOnboardingDue(count)) setIsShown(true);
  }, [tab, count]);

  // Comes after the page's own answer: the very first opening shows the hint on any page.
  useEffect(() => {
    if (!isOnboardingDue(count)) return setIsShown(false);
    if (!count) setIsShown(true);
    storeOnboardingCount((count ?? 0) + 1);
  }, [count, setIsShown]);

  if (!isShown || !isThemedGiftsEnabled || !categories) return null;
  return (
    <ToolTip
      id="themed-gift-onboarding"
      text="Tap for more themes"
      textStyle="captionBold"
      backgroundColor="white"
      toolTipActive
      persistent
      timeOut={-1}
      {...hintPlace(index)}
    />
  );
}
