import { useBattleData } from '../../../app/hooks/useBattleData';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { VgService } from '../../../gifting/data/service';
import { useVgStore } from '../../../gifting/data/store';
import type { GifterLeaderboardRecord } from '../../../gifting/data/types';
import type { ListStorePage, ListStoreRequest } from '../../../ui/lists/listStore';

export const PAGE_LENGTH = 10;

/** Those who sent the goal's gift. The goal is the live stream's second battle. */
export function useSupporterPages() {
  const { livestreamId, hostId } = useLivestreamData();
  const { secondaryBattleId: battleId } = useBattleData();

  return async function fetchSupporters({
    offset,
  }: ListStoreRequest): Promise<ListStorePage<GifterLeaderboardRecord>> {
    const seedFollows = useVgStore.getState().followSeeder();
    const page = await VgService.getOpinionBattleLeaderBoardData({
      livestreamId,
      hostId,
      battleId,
      limit: PAGE_LENGTH,
      offset: Number(offset) || undefined,
    });
    seedFollows([page]);
    // A list that knows its end keeps its rows while every gift has them fetched again.
    return { data: page.records, offset: page.offset || -1 };
  };
}
