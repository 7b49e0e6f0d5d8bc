import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useMemberCheck } from '../../../app/user/useMemberCheck';
import { useUserStore } from '../../../app/user/userStore';

interface FollowedFrom {
  liveStreamId?: string;
  currentScreen?: string;
  referrer: string;
}

/** For a button that follows with one press and unfollows with the next, also before the answer. */
export function useFollowUser(userId = '', from: FollowedFrom) {
  const isMember = useMemberCheck();
  const isFollowing = useUserStore((state) => state.followUserList[userId] ?? false);

  const follow = useOneAtATime(() => {
    if (!isMember() || !userId) return;
    const { liveStreamId, currentScreen = 'unknown', referrer } = from;
    // Nobody waits for the answer.
    useUserStore.getState().followUser(userId, liveStreamId, currentScreen, referrer);
  });

  return { isFollowing, follow };
}
