import { useAtomValue } from 'jotai';
import type { ViewStyle } from 'react-native';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { useVgStore } from '../data/store';
import { GIFTS_IN_ROW, ROW_HEIGHT } from '../grid/GiftGrid';
import { firstThemedGiftAtom, showThemeGiftsOnboardingAtom } from '../trayValues';

/** Points to the first gift that has themes. Belongs into the box of the pages. */
export function ThemeHint() {
  const isShown = useAtomValue(showThemeGiftsOnboardingAtom);
  const isThemedGiftsEnabled = useVgStore((state) => state.isThemedGiftsEnabled);
  const gift = useAtomValue(firstThemedGiftAtom);
  if (!isShown || !isThemedGiftsEnabled) return null;

  return (
    <ToolTip
      id="themed-gift-onboarding"
      text="Tap for more themes"
      textStyle="captionBold"
      backgroundColor="white"
      toolTipActive
      persistent
      {...placeAbove(gift?.index ?? 0)}
    />
  );
}

/** Where the hint points down at a gift, by the gift's place in the list. */
function placeAbove(index: number): { arrowBias: number; containerStyle: ViewStyle } {
  const column = index % GIFTS_IN_ROW;
  const above: ViewStyle = {
    top: Math.floor(index / GIFTS_IN_ROW) * ROW_HEIGHT,
    transform: [{ translateY: '-100%' }],
    width: '45%',
    // What it covers can still be tapped.
    pointerEvents: 'none',
  };
  return column < GIFTS_IN_ROW / 2
    ? { arrowBias: 20, containerStyle: { ...above, left: cells(column), marginLeft: 16 } }
    : {
        // There is no room on the right of the last gifts in a row.
        arrowBias: 75,
        containerStyle: { ...above, right: cells(GIFTS_IN_ROW - 1 - column), marginRight: 16 },
      };
}

const cells = (count: number) => `${(100 * count) / GIFTS_IN_ROW}%` as const;
