import { useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import { useBattleData } from '../../../app/hooks/useBattleData';
import { useVgData } from '../../../app/hooks/useVgData';
import { baseComponentDataAtom, battleDataAtom } from '../../../app/screenValues';
import { VgService } from '../../../gifting/data/service';
import { useVgStore } from '../../../gifting/data/store';
import type { GifterLeaderboardRecord } from '../../../gifting/data/types';
import type { ListStorePage, ListStoreRequest } from '../../../ui/lists/listStore';

export interface BattleExtra {
  /** The viewer's own row. */
  leaderboardViewer?: GifterLeaderboardRecord;
}

const PAGE_LENGTH = 10;

/** The gifters of the battle, or of the side that `sideId` names. */
export function useBattlePages(sideId?: string) {
  const values = useStore();
  const battleId = useAtomValue(baseComponentDataAtom)?.battleData?.battleId ?? '';
  const { livestreamId } = useVgData();
  const { battleType, isOpinionBattle, isCreatorBattle } = useBattleData();
  const [updatedAt, setUpdatedAt] = useState<number>();

  /** Shows the battle that the host has announced since. False if there is none. */
  function showNextBattle(): boolean {
    const next = values.get(battleDataAtom);
    const data = values.get(baseComponentDataAtom);
    if (!next?.battleId || next.battleId === data?.battleData?.battleId) return false;
    const { opinionBattle } = next;
    values.set(baseComponentDataAtom, { ...data, battleData: next, opinionBattle });
    return true;
  }

  async function fetchBattleGifters({
    offset,
  }: ListStoreRequest): Promise<ListStorePage<GifterLeaderboardRecord, BattleExtra>> {
    // The next battle's own lists take the place of this one, which is none of its sides.
    if (!offset && showNextBattle()) return new Promise(() => {});

    const seedFollows = useVgStore.getState().followSeeder();
    const page = await VgService.getOpinionBattleLeaderBoardData({
      battleId,
      livestreamId,
      limit: PAGE_LENGTH,
      offset: Number(offset) || undefined,
      opinionId: isOpinionBattle ? sideId : undefined,
      hostId: isCreatorBattle ? sideId : undefined,
      battleType,
    });
    seedFollows([page]);
    if (!offset) setUpdatedAt(Date.now());
    return {
      data: page.records,
      offset: page.offset === -1 ? undefined : page.offset,
      extraData: { leaderboardViewer: page.viewerInfo },
    };
  }

  /** With the time at which the first page came. Later ones don't renew the places above them. */
  return { fetchBattleGifters, updatedAt };
}
