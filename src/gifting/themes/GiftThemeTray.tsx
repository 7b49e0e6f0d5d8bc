/*
 * Shows a row of pills, one for each theme of the selected gift, with a hint above and a
 * disclaimer below. The selected gift and the chosen theme live in shared atoms, so a press here
 * changes what the rest of the tray sends. The hint comes from useThemeOnboarding and ends with
 * the first choice.
 */
import { useAtom, useAtomValue } from 'jotai';
import { ScrollView, View } from 'react-native';
import { isNotchIphone } from '../../app/device';
import { tw } from '../../ui/tw';
import type { GiftData } from '../data/types';
import { trackThemeSelection } from '../selectionEvent';
import { selectedGiftAtom, selectedThemeGiftAtom } from '../trayValues';
import { useTray } from '../useTray';
import { themeVariants } from '../variants';
import { SlideIn } from './SlideIn';
import { ThemeDisclaimer } from './ThemeDisclaimer';
import { ThemePill } from './ThemePill';
import { ThemeToolTip } from './ThemeToolTip';
import { useThemeOnboarding } from './useThemeOnboarding';

/** The themes in which the selected gift can be sent. The chosen one is sent in its place. */
export function GiftThemeTray({ storeFunnelId }: { storeFunnelId?: string }) {
  const tray = useTray(storeFunnelId);
  const gift = useAtomValue(selectedGiftAtom);
  const [selectedTheme, setSelectedTheme] = useAtom(selectedThemeGiftAtom);
  const onboarding = useThemeOnboarding();
  const variants = gift && themeVariants(gift);
  // The ordering decides what is shown and where; an id without a variant is dropped. Tulip, gone,
  // bouquet gives two pills, and no gift or no ordering gives an empty row.
  const themes = gift?.themedSubGiftsOrdering?.flatMap((id) => variants?.get(id) ?? []) ?? [];

  function setGiftSelected(variant: GiftData) {
    // Hides the hint at once and stores the full count, so later openings don't show it either.
    onboarding.end();
    trackThemeSelection(variant, tray);
    setSelectedTheme(variant);
  }

  return (
    <View style={tw.style(isNotchIphone && 'mb-2')}>
      {onboarding.isShown && <ThemeToolTip />}
      <SlideIn>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={tw.style('px-3 py-2 gap-2')}
        >
          {themes.map((variant) => (
            <ThemePill
              key={variant.giftId}
              variant={variant}
              isSelected={variant.giftId === selectedTheme?.giftId}
              onPress={() => setGiftSelected(variant)}
            />
          ))}
        </ScrollView>
      </SlideIn>
      <ThemeDisclaimer />
    </View>
  );
}
