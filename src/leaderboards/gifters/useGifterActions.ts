import { useBattleData } from '../../app/hooks/useBattleData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useVgData } from '../../app/hooks/useVgData';
import { useMemberCheck } from '../../app/user/useMemberCheck';
import { useUserStore } from '../../app/user/userStore';
import { useVgStore } from '../../gifting/store';

export interface GifterActionsOptions {
  userId: string;
  currentScreen?: string;
  /** Of an invitation. */
  referrer: string;
}

/** The marks change with the tap, and go back if the server refuses. */
export function useGifterActions({ userId, currentScreen, referrer }: GifterActionsOptions) {
  const { isFeedVg, source, livestreamId, iosEventData } = useVgData();
  const { battleType } = useBattleData();
  const isMember = useMemberCheck();
  const isFollowing = useVgStore((state) => state.followUserList[userId] ?? false);
  const isInvited = useVgStore(
    (state) => state.inviteLiveStreamList[`${livestreamId}_${userId}`] ?? false,
  );

  // Nobody waits for the answer: whoever thinks better of it may tap again.
  const follow = useOneAtATime(() => {
    if (!isMember()) return;
    useVgStore
      .getState()
      .followUserLeaderBoard(
        userId,
        currentScreen || (isFeedVg ? source : 'livestream'),
        ['leaderboard_follow_button', battleType].filter(Boolean).join('_'),
        livestreamId,
      );
  });

  const invite = useOneAtATime(() => {
    const { networkBitrate, networkBitrateAudio, networkType } = iosEventData;
    const sessionId = useUserStore.getState().userData?.sessionId;
    useVgStore.getState().inviteLiveStreamLeaderBoard({
      urlParams: { livestreamId },
      queryParams: { sessionId, networkBitrate, networkBitrateAudio, networkType, referrer },
      body: { memberId: userId },
    });
  });

  return { isFollowing, isInvited, follow, invite };
}
