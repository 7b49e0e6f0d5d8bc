import { useAtomValue } from 'jotai';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { useVgStore } from '../store';
import { firstThemedGiftAtom, showThemeGiftsOnboardingAtom } from '../trayValues';
import { hintPlace } from './hintPlace';

/** Points to the first gift that has themes. Belongs into the box of the pages. */
export function ThemeHint() {
  const isShown = useAtomValue(showThemeGiftsOnboardingAtom);
  const isThemedGiftsEnabled = useVgStore((state) => state.isThemedGiftsEnabled);
  const gift = useAtomValue(firstThemedGiftAtom);
  if (!isShown || !isThemedGiftsEnabled) return null;

  const place = gift?.index ?? 0;
  return (
    <ToolTip
      id="themed-gift-onboarding"
      text="Tap for more themes"
      textStyle="captionBold"
      backgroundColor="white"
      toolTipActive
      persistent
      {...hintPlace(place)}
    />
  );
}
