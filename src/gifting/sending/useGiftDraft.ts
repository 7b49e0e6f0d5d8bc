import { atom, useAtomValue } from 'jotai';
import { useBattleData } from '../../app/hooks/useBattleData';
import { useVgData } from '../../app/hooks/useVgData';
import { useReferrer } from '../../app/router/referrer';
import { baseComponentDataAtom, battleDataAtom, selectedCohostAtom } from '../../app/screenValues';
import { useUserStore } from '../../app/user/userStore';
import { selectedGiftAtom, selectedThemeGiftAtom } from '../trayValues';
import type { GiftData } from '../types';
import { useIsCohostGiftingEnabled } from './useIsCohostGiftingEnabled';

export const giftToSendAtom = atom((get) => get(selectedThemeGiftAtom) ?? get(selectedGiftAtom));

/** Who would send what to whom, and all that is told about it. */
export function useGiftDraft(storeFunnelId?: string) {
  const vgData = useVgData();
  const isCohostGiftingEnabled = useIsCohostGiftingEnabled();
  const cohostId = useAtomValue(selectedCohostAtom);
  const user = useUserStore((state) => state.userData);

  return {
    ...vgData,
    storeFunnelId,
    gift: useAtomValue(giftToSendAtom),
    userId: user?.userId,
    isLoggedIn: user?.isLoggedIn,
    deviceId: user?.deviceId,
    isCohostGiftingEnabled,
    /** The host, unless the sender has chosen somebody beside them. */
    receiverId: (isCohostGiftingEnabled && cohostId) || vgData.hostId,
    battle: useAtomValue(battleDataAtom) ?? {},
    isOpinionBattle: useBattleData().isOpinionBattle,
    liveExploreData: useAtomValue(baseComponentDataAtom)?.liveExploreData,
    referrer: useReferrer().referrer,
  };
}

export type GiftDraft = ReturnType<typeof useGiftDraft>;

/** The draft as it is when the sender presses, whatever they choose afterwards. */
export interface SendAttempt extends GiftDraft {
  quantity: number;
  /** The coins before the gift. */
  balance: number;
  comment: string;
}

export interface GiftOrder extends SendAttempt {
  gift: GiftData;
}
