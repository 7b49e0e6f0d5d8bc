import { atom, useAtomValue } from 'jotai';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { GiftThemeTray } from '../themes/GiftThemeTray';
import { selectedGiftAtom } from '../trayValues';

const hasThemesAtom = atom((get) => Boolean(get(selectedGiftAtom)?.themedSubGifts?.length));

interface SelectedGiftThemesProps {
  storeFunnelId: string;
  /**
   * False while the streamer looks at received gifts. Nothing else reads the selected gift then, and
   * it would be forgotten.
   */
  isGifting: boolean;
}

export function SelectedGiftThemes({ storeFunnelId, isGifting }: SelectedGiftThemesProps) {
  const isShown = useAtomValue(hasThemesAtom) && isGifting;
  // The gifts make room, and another one comes to lie under the thumb.
  useTapShield(isShown);
  return isShown && <GiftThemeTray storeFunnelId={storeFunnelId} />;
}
