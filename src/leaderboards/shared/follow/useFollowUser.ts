import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useMemberCheck } from '../../../app/user/useMemberCheck';
import { useUserStore } from '../../../app/user/userStore';

/** For a button that follows with one press and unfollows with the next, also before the answer. */
export function useFollowUser() {
  const isMember = useMemberCheck();
  const followUserList = useUserStore((state) => state.followUserList);

  function toggle(userId = '', liveStreamId = '', currentScreen = '', referrer = '') {
    if (!isMember() || !userId) return;
    const { followUser } = useUserStore.getState();
    // Nobody waits for the answer.
    followUser(userId, liveStreamId, currentScreen || 'unknown', referrer);
  }

  return {
    follow: useOneAtATime(toggle),
    isFollowing: (userId = '') => followUserList[userId] ?? false,
  };
}
