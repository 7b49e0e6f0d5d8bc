import { atom } from 'jotai';
import { freshAtom } from '../app/freshAtom';
import { freshGift } from './data/giftPages';
import type { GiftData, GiftingSheetCategory, SelectedGift } from './data/types';
import { relevantVariant, themeVariants } from './variants';

// What the parts of the gift tray tell each other. The picker of live goals uses the same grid.

/** A gift, and the variant of it that is sent in its place. */
interface Choice {
  gift: SelectedGift;
  theme: GiftData | null;
}

const choiceAtom = freshAtom<Choice | null>(null);

/** Brings its own theme along at once: the next tap may send it before anything is drawn. */
export const selectedGiftAtom = atom(
  (get) => get(choiceAtom)?.gift ?? null,
  (_get, set, gift: SelectedGift | null) =>
    set(choiceAtom, gift && { gift, theme: relevantVariant(gift) ?? null }),
);

/** The variant chosen for a themed gift. */
export const selectedThemeGiftAtom = atom(
  (get) => get(choiceAtom)?.theme ?? null,
  (_get, set, theme: GiftData) => set(choiceAtom, (choice) => choice && { ...choice, theme }),
);

export const giftToSendAtom = atom((get) => get(selectedThemeGiftAtom) ?? get(selectedGiftAtom));

/** Tells one gift from another, also when fresh gifts have come. */
export const giftIdToSendAtom = atom((get) => get(giftToSendAtom)?.giftId);

/** The choice stays when fresh gifts come, and costs what they cost. */
export const freshGiftsAtom = atom(null, (_get, set, categories: GiftingSheetCategory[]) =>
  set(choiceAtom, (choice) => {
    const gift = choice && freshGift(choice.gift, categories);
    if (!gift) return choice;
    const { theme } = choice;
    return { gift, theme: theme && (themeVariants(gift).get(theme.giftId) ?? theme) };
  }),
);

/** The locked gift that was tapped last, while its notice shows. */
export const selectedLockedGiftAtom = freshAtom<GiftData | null>(null);

/** The sender is told how to send, or will be as soon as a gift is selected. */
export const isSendNudgeDueAtom = atom(false);

const isThemeHintDueAtom = atom(false);

/** The hint that a gift has themed variants. One hint at a time: that to send comes first. */
export const showThemeGiftsOnboardingAtom = atom(
  (get) => get(isThemeHintDueAtom) && !get(isSendNudgeDueAtom),
  (_get, set, isDue: boolean) => set(isThemeHintDueAtom, isDue),
);

/** The gift that the hint points to, by id and place in its list. Null when there is none in view. */
export const firstThemedGiftAtom = atom<{ giftId: string; index: number } | null>(null);
