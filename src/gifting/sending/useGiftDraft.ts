import { atom, type ExtractAtomValue, useAtomValue, useStore } from 'jotai';
import { useBattleData } from '../../app/hooks/useBattleData';
import { useVgData } from '../../app/hooks/useVgData';
import { useReferrer } from '../../app/router/referrer';
import {
  baseComponentDataAtom,
  battleDataAtom,
  canGiftCohostsAtom,
  selectedCohostAtom,
} from '../../app/screenValues';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { coinDoubt } from '../data/coinDoubt';
import { useVgStore } from '../data/store';
import type { GiftData } from '../data/types';
import { giftToSendAtom } from '../trayValues';
import { takesComment } from './useOptionalCommentInfo';
import { useQuantityAtom } from './useQuantityAtom';

/** What can change while the tray is open. */
const choicesAtom = atom((get) => {
  const isCohostGiftingEnabled = get(canGiftCohostsAtom);
  return {
    gift: get(giftToSendAtom),
    battle: get(battleDataAtom) ?? {},
    isCohostGiftingEnabled,
    cohostId: isCohostGiftingEnabled && get(selectedCohostAtom),
  };
});

type Choices = ExtractAtomValue<typeof choicesAtom>;

/** Who would send what to whom, and all that is told about it. */
export function useGiftDraft(storeFunnelId?: string) {
  const store = useStore();
  const quantityAtom = useQuantityAtom();
  const tray = {
    ...useVgData(),
    storeFunnelId,
    isOpinionBattle: useBattleData().isOpinionBattle,
    liveExploreData: useAtomValue(baseComponentDataAtom)?.liveExploreData,
    referrer: useReferrer().referrer,
  };

  const draftOf = ({ cohostId, ...choices }: Choices, user: UserData | null) => ({
    ...tray,
    ...choices,
    userId: user?.userId,
    isLoggedIn: user?.isLoggedIn,
    deviceId: user?.deviceId,
    /** The host, unless the sender has chosen somebody beside them. */
    receiverId: cohostId || tray.hostId,
  });

  return {
    quantityAtom,
    draft: draftOf(
      useAtomValue(choicesAtom),
      useUserStore((state) => state.userData),
    ),
    /** As things stand now: several taps can come before the first of them has drawn anything. */
    readAttempt: () => ({
      ...draftOf(store.get(choicesAtom), useUserStore.getState().userData),
      ...readCoins(),
      quantity: store.get(quantityAtom),
      // One that was written for another video, and can't be seen here, stays unsent.
      comment: takesComment(tray) ? useVgStore.getState().optionalComment : '',
    }),
  };
}

/** The coins before the gift, or before the last one while that may have cost some. */
export function readCoins() {
  const { inflowBalance, isInflowBalanceKnown } = useVgStore.getState();
  const doubt = coinDoubt.read();
  return {
    balance: doubt?.balance ?? inflowBalance,
    isBalanceKnown: isInflowBalanceKnown,
    isGiftInDoubt: !!doubt,
  };
}

/** What the sender wants when they press, whatever they choose afterwards. */
export type SendAttempt = ReturnType<ReturnType<typeof useGiftDraft>['readAttempt']>;

export interface GiftOrder extends SendAttempt {
  gift: GiftData;
}
