import { useStore } from 'jotai';
import { useCallback, useMemo } from 'react';
import { useLatest } from '../../app/hooks/useLatest';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import type { RechargeOption } from '../../app/rechargeOption';
import { useHistory } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { useVgStore } from '../../gifting/data/store';
import type { FlashSaleMeta } from '../types';
import { gamificationRechargeConfigDataAtom, selectedRechargeAtom } from '../values';
import { openLockMessage } from './openLockMessage';
import { sendRechargeEvent } from './sendRechargeEvent';

/** The list that a pack stands in. */
export interface PackList {
  numberOfColumns: 1 | 2 | 3;
  flashSale?: FlashSaleMeta;
  /** The coins that the user came for. */
  requiredBalance?: number;
  /** Buys the picked pack. */
  onRechargeClick?: () => void;
  /** On the recharge sheet. */
  isVgScreen?: boolean;
  /** Another screen lies over the packs. */
  isCovered?: boolean;
}

export type PackActions = ReturnType<typeof usePackActions>;

/** What can be done with a pack. The functions stay the same, so that no tile is drawn for them. */
export function usePackActions(list: PackList) {
  const values = useStore();
  const history = useHistory();
  const { referrer } = useReferrer();
  const { livestreamId, iosEventData } = useLivestreamData();
  const latest = useLatest({ ...list, referrer, livestreamId, iosEventData });

  const setSelectedRecharge = useCallback(
    (pack: RechargeOption, automaticSelection = false) => {
      const { numberOfColumns, flashSale, requiredBalance = 0, ...context } = latest.current;
      sendRechargeEvent(pack, {
        ...context,
        fromWallet: numberOfColumns === 2,
        flashSale: Boolean(flashSale),
        requiredBalance,
        cheersBalance: useVgStore.getState().inflowBalance,
        automaticSelection,
        gamificationRechargeConfigData: values.get(gamificationRechargeConfigDataAtom),
      });
      values.set(selectedRechargeAtom, pack);
    },
    [values],
  );

  // One guard for all packs: a second thumb on another row would change what is being paid for.
  const buy = useOneAtATime((pack: RechargeOption) => {
    setSelectedRecharge(pack);
    return list.onRechargeClick?.();
  });

  const explainLock = useOneAtATime((pack: RechargeOption) =>
    openLockMessage(history, pack, list.isVgScreen),
  );

  return useMemo(() => {
    // A slow phone may tell of a tap when the payment lies over the packs already.
    const unlessCovered = (act: (pack: RechargeOption) => unknown) => (pack: RechargeOption) => {
      if (!latest.current.isCovered) act(pack);
    };
    return {
      setSelectedRecharge,
      pick: unlessCovered(setSelectedRecharge),
      buy: unlessCovered(buy),
      explainLock: unlessCovered(explainLock),
    };
  }, [setSelectedRecharge, buy, explainLock]);
}
