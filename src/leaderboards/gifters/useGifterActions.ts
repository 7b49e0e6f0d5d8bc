/*
 * Gives a gifter's row its two actions, follow and invite, each with the mark that shows its
 * state. Following is left to useFollowGifter; the invitation is sent through the store, and its
 * mark is read from there.
 */
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useVgData } from '../../app/hooks/useVgData';
import { useUserStore } from '../../app/user/userStore';
import { useVgStore } from '../../gifting/data/store';
import { type FollowGifterOptions, useFollowGifter } from './useFollowGifter';

export interface GifterActionsOptions extends FollowGifterOptions {
  /** Of an invitation. */
  referrer: string;
}

/** The marks change with the tap, and go back if the server refuses. */
export function useGifterActions({ referrer, ...gifter }: GifterActionsOptions) {
  const { userId } = gifter;
  const { livestreamId, iosEventData } = useVgData();
  // The key joins stream and user, as in "live-1_1001", so an invitation to one live stream does
  // not mark the same user in another.
  const isInvited = useVgStore(
    (state) => state.inviteLiveStreamList[`${livestreamId}_${userId}`] ?? false,
  );

  const invite = useOneAtATime(() => {
    const { networkBitrate, networkBitrateAudio, networkType } = iosEventData;
    // Read at the tap and not while drawing, so the session is the current one and its change
    // redraws no row.
    const sessionId = useUserStore.getState().userData?.sessionId;
    useVgStore.getState().inviteLiveStreamLeaderBoard({
      urlParams: { livestreamId },
      queryParams: { sessionId, networkBitrate, networkBitrateAudio, networkType, referrer },
      body: { memberId: userId },
    });
  });

  return { ...useFollowGifter(gifter), isInvited, invite };
}
