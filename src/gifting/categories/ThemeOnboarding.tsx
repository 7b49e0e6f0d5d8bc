import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { useVgStore } from '../data/store';
import type { GiftingSheetCategory } from '../data/types';
import {
  isOnboardingDue,
  type OnboardingCount,
  readOnboardingCount,
  storeOnboardingCount,
} from '../themes/onboardingCount';
import { firstThemedGiftAtom, showThemeGiftsOnboardingAtom } from '../trayValues';
import { currentCategoryAtom } from './currentCategoryAtom';

/** Decides on which openings and pages to hint at gifts with themes. Draws nothing. */
export function ThemeOnboarding({ categories }: { categories: GiftingSheetCategory[] | null }) {
  const tab = useAtomValue(currentCategoryAtom);
  const isThemedGiftsEnabled = useVgStore((state) => state.isThemedGiftsEnabled);
  const setFirstThemedGift = useSetAtom(firstThemedGiftAtom);
  const showHint = useSetAtom(showThemeGiftsOnboardingAtom);
  const [count, setCount] = useState<OnboardingCount>();

  const gifts = categories?.[tab]?.giftList;
  const index = gifts?.findIndex(({ themedSubGifts }) => themedSubGifts?.length) ?? -1;
  const giftId = isThemedGiftsEnabled ? gifts?.[index]?.giftId : undefined;

  useEffect(() => {
    readOnboardingCount().then(setCount);
  }, []);
  useEffect(() => {
    setFirstThemedGift(giftId ? { giftId, index } : null);
  }, [setFirstThemedGift, giftId, index]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: more gifts don't bring back a hint that the user has scrolled away
  useEffect(() => {
    if (gifts && index < 0) showHint(false);
    else if (isOnboardingDue(count)) showHint(true);
  }, [tab, count]);

  // After the page's own answer: the very first opening shows the hint whatever the page holds.
  useEffect(() => {
    if (!isOnboardingDue(count)) return showHint(false);
    if (!count) showHint(true);
    storeOnboardingCount((count ?? 0) + 1);
  }, [count, showHint]);

  return null;
}
