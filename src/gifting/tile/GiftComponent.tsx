/*
 * Draws one gift of the tray as a pressable tile and turns a press into a selection or a notice
 * about the lock. The choice isn't kept here but in an atom, from which the tile gets its own mark
 * back, so the border and the glow follow a selection made elsewhere too. The route can also name
 * a gift, and a tile that matches mounts a helper that runs the same selection without a press.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { memo } from 'react';
import { Pressable } from 'react-native';
import { useParams } from '../../app/router/Router';
import { userLevelIdAtom } from '../../app/screenValues';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import type { GiftData, GiftPlace } from '../data/types';
import { trackTileSelection } from '../selectionEvent';
import {
  selectedGiftAtom,
  selectedLockedGiftAtom,
  showThemeGiftsOnboardingAtom,
} from '../trayValues';
import { useTray } from '../useTray';
import { shownVariant } from '../variants';
import { GiftFace } from './GiftFace';
import { LockCover } from './LockCover';
import { Preselection } from './Preselection';
import { SelectedGlow } from './SelectedGlow';
import { borderColor, useTileMark } from './tileMark';

const LOCKED_NOTICE_TIME = 3000;

interface GiftComponentProps extends GiftPlace {
  data: GiftData;
  /** Shows the gift, but does not let anybody select it. */
  viewOnly?: boolean;
  isLiveGoalsSelectGift?: boolean;
  storeFunnelId?: string;
}

/** One gift of the tray. A press selects it, or tells how to unlock it. */
export const GiftComponent = memo(function GiftComponent({
  data: gift,
  categoryName,
  categoryIndex,
  giftIndex,
  viewOnly = false,
  isLiveGoalsSelectGift = false,
  storeFunnelId,
}: GiftComponentProps) {
  const tray = useTray(storeFunnelId);
  const mark = useTileMark(gift.giftId);
  const userLevelId = useAtomValue(userLevelIdAtom);
  const saleTag = useVgStore((state) => state.flashSaleInfo?.tag);
  const isPreselected = useParams().giftId === gift.giftId;
  const setSelectedGift = useSetAtom(selectedGiftAtom);
  const setLockedGift = useSetAtom(selectedLockedGiftAtom);
  const showThemeHint = useSetAtom(showThemeGiftsOnboardingAtom);

  // A gift without a lock asks for level 0. With a minLevelId of 5, level 4 finds it locked and
  // level 5 doesn't.
  const isLocked = userLevelId < (gift.lockMeta?.minLevelId ?? 0);
  // Takes both the tag and a discount on the variant that is shown; one without the other leaves
  // an ordinary tile.
  const isOnSale = Boolean(saleTag && shownVariant(gift).discountPrice);

  function setGiftSelected() {
    // A new object for each selection, so pressing the same gift again still counts as a change
    // for effects that depend on the atom, such as the toast about the camera.
    const selected = { ...gift, categoryName, categoryIndex, giftIndex };
    setSelectedGift(selected);
    trackTileSelection(selected, tray);
  }

  function onGiftPress() {
    showThemeHint(false);
    if (isLocked) {
      setLockedGift(gift);
      setTimeout(() => setLockedGift(null), LOCKED_NOTICE_TIME);
    } else if (!viewOnly) {
      // Takes away a notice that is still up, as it would lie over the footer of the gift chosen
      // now.
      setLockedGift(null);
      setGiftSelected();
    }
  }

  return (
    <Pressable
      testID={`gift-item-${categoryIndex}-${giftIndex}`}
      accessibilityRole="button"
      accessibilityState={{ selected: mark === 'selected' }}
      onPress={onGiftPress}
      style={tw.style(
        'h-26 rounded-xl border-2 overflow-hidden',
        `border-${borderColor(mark, { isOnSale, isLiveGoalsSelectGift })}`,
      )}
    >
      {mark === 'selected' && <SelectedGlow />}
      <GiftFace
        gift={gift}
        saleTag={isOnSale ? saleTag : undefined}
        hasBadges={!isLiveGoalsSelectGift}
      />
      {isLocked && <LockCover lock={gift.lockMeta} />}
      {isPreselected && <Preselection select={setGiftSelected} />}
    </Pressable>
  );
});
