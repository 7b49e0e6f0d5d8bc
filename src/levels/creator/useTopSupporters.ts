/*
 * Fetches the creator's top supporters and hands the same records to the gifting store, so that
 * their follow buttons know who is followed already.
 */
import { useMemo } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import { useVgStore } from '../../gifting/data/store';
import type { GifterLeaderboardRecord } from '../../gifting/data/types';

interface SupportersAnswer {
  data?: { leaderboards?: { records?: GifterLeaderboardRecord[] } };
}

async function fetchSupporters(live: { livestreamId: string; hostId: string }) {
  // Taken before the request, so it stems from the store as it was then, and fed only once the
  // records are there.
  const seedFollows = useVgStore.getState().followSeeder();
  const { data } = await LivestreamService.getCreatorLevelTopSupporters<SupportersAnswer>(live);
  const records = data?.leaderboards?.records ?? [];
  seedFollows([{ records }]);
  return records;
}

/** Who gives a creator most. A failure leaves the page without them. */
export function useTopSupporters(livestreamId: string, hostId: string) {
  const live = useMemo(() => ({ livestreamId, hostId }), [livestreamId, hostId]);
  return useFetchData(fetchSupporters, { fetchParams: live });
}
