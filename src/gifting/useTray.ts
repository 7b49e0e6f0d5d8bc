import { useBattleData } from '../app/hooks/useBattleData';
import { useVgData } from '../app/hooks/useVgData';
import { useReferrer } from '../app/router/referrer';

/** What analytics want to know of the tray when a gift is selected in it. */
export function useTray(storeFunnelId?: string) {
  const vgData = useVgData();
  const { isOpinionBattle } = useBattleData();
  const { referrer } = useReferrer();
  return { vgData, isOpinionBattle, referrer, storeFunnelId };
}

export type Tray = ReturnType<typeof useTray>;
