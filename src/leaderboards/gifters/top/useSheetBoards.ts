import { useEffect, useEffectEvent, useState } from 'react';
import { useVgData } from '../../../app/hooks/useVgData';
import { useVgStore } from '../../../gifting/data/store';

/** The boards of the live stream or short video that the sheet was opened on, fetched anew. */
export function useSheetBoards() {
  const { isFeedVg, livestreamId, entityId, receiverId, receiverHandle, source } = useVgData();
  const [openedAt] = useState(Date.now);
  const [step, setStep] = useState<'wanted' | 'asked' | 'failed'>('wanted');
  const isStoreBusy = useVgStore((state) => state.leaderboardLoading);
  const kept = useVgStore((state) =>
    isFeedVg ? state.videoFeedLeaderboard[entityId] : state.liveStreamLeaderBoard[livestreamId],
  );

  const fetchBoards = useEffectEvent(async () => {
    const { fetchLeaderboardForVideoFeed, fetchLeaderboardForLivestream } = useVgStore.getState();
    if (!isFeedVg) return fetchLeaderboardForLivestream(livestreamId);
    return fetchLeaderboardForVideoFeed({
      authorID: receiverId,
      authorHandle: receiverHandle,
      postID: entityId,
      source,
      showVideoTab: source !== 'deeplink',
    });
  });

  useEffect(() => {
    // The store fetches for one live stream or video at a time, and this sheet may be about another.
    if (step !== 'wanted' || isStoreBusy) return;
    setStep('asked');
    fetchBoards().then(
      (answer) => {
        // Another sheet was faster.
        if (!answer) setStep('wanted');
      },
      () => setStep('failed'),
    );
  }, [step, isStoreBusy]);

  // A profile names no video. What is kept from the last one may be about another creator.
  const isOurs = !isFeedVg || entityId !== 'unknown' || (kept && kept.updatedAt >= openedAt);
  return {
    /** Absent until they are known. */
    tabs: isOurs ? kept?.leaderBoards : undefined,
    updatedAt: isOurs ? kept?.updatedAt : undefined,
    hasFailed: step === 'failed',
    refresh: () => setStep('wanted'),
  };
}
