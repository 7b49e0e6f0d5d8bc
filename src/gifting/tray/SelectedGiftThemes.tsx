import { atom, useAtomValue } from 'jotai';
import { GiftThemeTray } from '../themes/GiftThemeTray';
import { selectedGiftAtom } from '../trayValues';

const hasThemesAtom = atom((get) => Boolean(get(selectedGiftAtom)?.themedSubGifts?.length));

export function SelectedGiftThemes({ storeFunnelId }: { storeFunnelId: string }) {
  return useAtomValue(hasThemesAtom) && <GiftThemeTray storeFunnelId={storeFunnelId} />;
}
